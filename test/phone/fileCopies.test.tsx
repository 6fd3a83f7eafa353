import {
  copyFileSync,
  existsSync,
  mkdirSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  statSync,
  writeFileSync,
} from 'node:fs';
import { cp, rename } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { basename, dirname, join } from 'node:path';
import { fileURLToPath, pathToFileURL } from 'node:url';
import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';
import { Platform } from 'react-native';
import type { LocalAttachment } from '@/model/files';
import { openApp, press, signIn } from './openApp';
import { answers } from './phone';
import { onAndroid } from './systemTests';
import { getEnforcing } from './turboModules';

const phone = mkdtempSync(join(tmpdir(), 'phone-'));
afterAll(() => rmSync(phone, { recursive: true }));
mkdirSync(join(phone, 'caches'));
const toUri = (...parts: string[]) => pathToFileURL(join(phone, ...parts)).href;

/** Implements the native file functions with real files. */
class NativeFile {
  constructor(public uri: string) {}
  get path() {
    return fileURLToPath(this.uri);
  }
  get exists() {
    return existsSync(this.path);
  }
  get size() {
    return statSync(this.path).size;
  }
  get modificationTime() {
    return statSync(this.path).mtimeMs;
  }
  validatePath() {
    if (!this.uri.startsWith('file:')) throw new Error('tried to create a file with a directory path');
  }
  copy(to: NativeFile) {
    return cp(this.path, to.path);
  }
  move(to: NativeFile) {
    return rename(this.path, to.path);
  }
  delete() {
    rmSync(this.path);
  }
}
class NativeDirectory extends NativeFile {
  create() {
    mkdirSync(this.path, { recursive: true });
  }
  listAsRecords() {
    return readdirSync(this.path).map((name) => ({ isDirectory: false, uri: `${this.uri}/${name}` }));
  }
}
const native = { FileSystemFile: NativeFile, FileSystemDirectory: NativeDirectory, documentDirectory: toUri('app 1') };
const { modules } = (globalThis as unknown as { expo: { modules: Record<string, object> } }).expo;
// Now, because the app's code keeps the class and the folders that it finds when it is loaded.
Object.assign(modules.FileSystem ?? {}, native);

type Tell = (...values: unknown[]) => void;
/** Like Android, returns an encoded address. */
const createMediaFile = async ({ name }: { name: string }) => {
  mkdirSync(join(phone, 'public'), { recursive: true });
  writeFileSync(join(phone, 'public', name), '');
  return toUri('public', name);
};
Object.assign(getEnforcing('ReactNativeBlobUtil'), {
  getConstants: () => ({
    CacheDir: join(phone, 'caches'),
    DocumentDir: join(phone, 'documents'),
    DownloadDir: join(phone, 'downloads'),
  }),
  exists: (path: string, tell: Tell) => tell(existsSync(path), false),
  unlink: (path: string, tell: Tell) => tell(rmSync(path), true),
  cp: (from: string, to: string, tell: Tell) => tell(copyFileSync(from, to)),
  scanFile: (_files: object, tell: Tell) => tell(),
  createMediaFile,
  copyToMediaStore: async (file: { name: string }, _kind: string, path: string) => {
    const address = await createMediaFile(file);
    copyFileSync(path, fileURLToPath(address));
    return address;
  },
});

test('a copy is found and sent after the original was deleted and an update has moved the folder of the app', async () => {
  const { fileCopies } = require('@/platform/fileCopies');
  const { toFilePart } = require('@/platform/filePart');
  const read = async (key: string) => {
    const uri = await fileCopies.find(key);
    return uri && [uri.split('.').at(-1), readFileSync(fileURLToPath(uri), 'utf8')];
  };
  expect(await read('a')).toBeUndefined();
  for (const name of ['a', 'b', 'c']) {
    writeFileSync(join(phone, `${name}.pdf`), `Offer ${name}`);
    await fileCopies.add(toUri(`${name}.pdf`), toUri(`${name}.pdf`));
    rmSync(join(phone, `${name}.pdf`));
  }

  renameSync(join(phone, 'app 1'), join(phone, 'app 2'));
  Object.assign(modules.FileSystem ?? {}, { documentDirectory: toUri('app 2') });
  expect(await read(toUri('a.pdf'))).toEqual(['pdf', 'Offer a']);
  const sent = await toFilePart({ id: toUri('a.pdf'), uri: toUri('a.pdf'), name: 'a.pdf', type: 'application/pdf' });
  expect(readFileSync(fileURLToPath(sent.uri), 'utf8')).toBe('Offer a');

  const deletedPhoto = 'ph://A/L0/001';
  await fileCopies.add(deletedPhoto, sent.uri);
  const photo = await toFilePart({ id: deletedPhoto, uri: deletedPhoto, name: 'a.jpg', type: 'image/jpeg' });
  expect(readFileSync(fileURLToPath(photo.uri), 'utf8')).toBe('Offer a');

  await fileCopies.keepOnly([toUri('a.pdf'), toUri('b.pdf')]);
  await fileCopies.remove(toUri('a.pdf'));
  expect(await Promise.all(['a.pdf', 'b.pdf', 'c.pdf'].map((name) => read(toUri(name))))).toEqual([
    undefined,
    ['pdf', 'Offer b'],
    undefined,
  ]);
}, 60_000);

test('a file that is still being sent can be shared, and leaves no copy if that is cancelled', async () => {
  const { startDownload } = require('@/platform/files');
  const name = 'Plan für Müller 100%.pdf';
  writeFileSync(join(phone, name), 'A plan');
  const path = join(phone, `k7${name}`);
  expect(await startDownload({ path, name }, toUri(name)).done).toEqual({ path });
  expect(readFileSync(path, 'utf8')).toBe('A plan');

  const cancelled = startDownload({ path: join(phone, 'cancelled.pdf'), name }, toUri(name));
  cancelled.cancel();
  await expect(cancelled.done).rejects.toThrow();
  expect(readdirSync(phone)).not.toContain('cancelled.pdf');
});

onAndroid('a file that is still being sent can be saved in the public folder, also on an old phone', async () => {
  const { folders, startDownload } = require('@/platform/files');
  const name = 'Plan für Müller.pdf';
  writeFileSync(join(phone, name), 'A plan');
  for (const version of [34, 28]) {
    jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version);
    const path = `${folders.downloads}/k${version}${name}`;
    const file = await startDownload({ path, name, isKept: true }, toUri(name)).done;
    expect(file.path).toContain('public');
  }
  const saved = readdirSync(join(phone, 'public'));
  expect(saved.sort()).toEqual([`k28${name}`, `k34${name}`]);
  for (const one of saved) expect(readFileSync(join(phone, 'public', one), 'utf8')).toBe('A plan');
  expect(readdirSync(join(phone, 'caches'))).toEqual([]);
});

test('a shared file reaches its recipient under its own name, even if the user saves it meanwhile', async () => {
  const { getFileNames, getMediaPath } = require('@/features/media/logic/fileUtils');
  const { getPdfCacheName } = require('@/features/media/logic/getPdfCacheName');
  const { useShare } = require('@/features/media/hooks/useShare');
  const { removeFile, startDownload } = require('@/platform/files');
  const toFile = (fileName: string, contentType: string) => {
    writeFileSync(join(phone, fileName), fileName);
    return { id: 'k7', fileName, contentType, absoluteFileUrl: toUri(fileName) };
  };
  const photo = toFile('Küche 1.png', 'image/png');
  const offer = toFile('Angebot.pdf', 'application/pdf');
  // The preview in the conversation has stored it.
  const preview = join(phone, 'caches', getPdfCacheName(offer.id));
  mkdirSync(dirname(preview), { recursive: true });
  writeFileSync(preview, offer.fileName);

  const shared: string[][] = [];
  const paths: string[] = [];
  const shareAsync = async (address: string) => {
    paths.push(fileURLToPath(address));
    // On Android the copy that is saved goes to the photo library, and is deleted here.
    const path = getMediaPath(getFileNames(photo).localName, true);
    await removeFile((await startDownload({ path, name: '' }, photo.absoluteFileUrl).done).path);
    shared.push([basename(fileURLToPath(address)), readFileSync(fileURLToPath(address), 'utf8')]);
  };
  Object.assign(answers, { shareAsync });
  const { result } = renderHook(() => useShare());
  await act(() => result.current.share(photo, true));
  await act(() => result.current.share(offer));
  expect(shared).toEqual([photo, offer].map(({ fileName }) => [fileName, fileName]));
  // On Android the recipient may still need the files: a mail app reads them only when the mail is sent.
  const isKept = Platform.OS === 'android';
  expect(paths.map((path) => existsSync(path))).toEqual([isKept, isKept]);
});

onAndroid(
  'a photo is in its composer although the system has ended the app while the camera was open',
  async () => {
    Object.assign(modules.FileSystem ?? {}, native, { cacheDirectory: toUri('caches') });
    const { repairs } = require('@/core/store/persistence');
    const { store } = require('@/core/store/store');
    const launchCameraAsync = jest.fn(() => new Promise(() => {}));
    Object.assign(answers, { launchCameraAsync });
    openApp();
    await signIn();
    await press('Dilara Arslan');
    fireEvent.press(await screen.findByLabelText('Send attachment'));
    fireEvent.press(await screen.findByLabelText('Camera'));
    await waitFor(() => expect(launchCameraAsync).toHaveBeenCalled());
    mkdirSync(join(phone, 'caches', 'ImagePicker'), { recursive: true });
    writeFileSync(join(phone, 'caches', 'ImagePicker', '1.jpeg'), 'A photo');

    const { entities } = await repairs.chatsDraft(store.getState().chatsDraft);
    const [photo] = Object.values<{ files: LocalAttachment[] }>(entities).flatMap(({ files }) => files);
    expect(photo).toMatchObject({ name: '1.jpeg', type: 'image/jpeg', size: 7 });
    expect(readFileSync(fileURLToPath(photo?.uri ?? ''), 'utf8')).toBe('A photo');
  },
  60_000,
);
