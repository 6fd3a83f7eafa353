import { act, renderHook } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { useDownload } from '@/features/media/hooks/useDownload';
import { folders, startDownload } from '@/platform/files';
import { hasIOSPermissions, saveToPhotoLibrary } from '@/platform/photoLibrary';
import { readWaveform } from '@/platform/waveform';
import { answers } from './phone';
import { onAndroid, onIOS } from './systemTests';
import { getEnforcing } from './turboModules';

type Tell = (...values: unknown[]) => void;
const native = getEnforcing('ReactNativeBlobUtil') as Record<string, jest.Mock<unknown, unknown[]>>;

/** The files on the phone that this test uses. */
const files = new Set<unknown>();
native.exists?.mockImplementation((path, tell) => (tell as Tell)(files.has(path), false));
native.unlink?.mockImplementation((path, tell) => (tell as Tell)(void files.delete(path)));

const download = (path: string) => {
  void startDownload({ path, name: 'offer.pdf', isKept: true }, 'https://files.test');
  return native.fetchBlob?.mock.lastCall?.[0];
};

// On iOS there is only one folder for downloads.

onAndroid('what is saved lies where its user looks for it, and only there', async () => {
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(34);

  const file = download(`${folders.downloads}/k7offer.pdf`);
  expect(file).toMatchObject({ addAndroidDownloads: { storeInDownloads: true, title: 'k7offer.pdf' } });
  // If a path were given, the package would look for the file there and report a failed download.
  expect(file).not.toHaveProperty('addAndroidDownloads.path');

  const photo = `${folders.photos}/k8photo.jpg`;
  expect(download(photo)).not.toHaveProperty('addAndroidDownloads');
  files.add(photo);
  await saveToPhotoLibrary(photo, 'image/jpeg');
  expect(native.copyToMediaStore).toHaveBeenCalledWith(expect.anything(), 'Image', photo);
  expect(files.size).toBe(0);
});

onAndroid('a photo for which an old phone has no space is reported, and leaves no broken copy', async () => {
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(28);
  const photo = `${folders.photos}/k8photo.jpg`;
  files.add(photo);
  // This is how the package behaves there without space.
  native.copyToMediaStore?.mockReturnValue(new Promise(() => {}));
  native.createMediaFile?.mockImplementation(async () => {
    files.add('/Pictures/k8photo.jpg');
    return 'file:///Pictures/k8photo.jpg';
  });
  native.cp?.mockImplementation((_from, _to, tell) => (tell as Tell)('No space left on device'));
  await expect(saveToPhotoLibrary(photo, 'image/jpeg')).rejects.toThrow('No space');
  expect(files.size).toBe(0);
});

onIOS('who lets the app only add photos can save them', async () => {
  const answer = async (isOnlyToAdd: boolean) => ({ granted: isOnlyToAdd });
  Object.assign(answers, { getMediaLibraryPermissionsAsync: answer, requestMediaLibraryPermissionsAsync: answer });
  expect(await hasIOSPermissions()).toBe(true);
});

onIOS('a recording that is still on the phone is measured without a download', async () => {
  expect(await readWaveform('file:///caches/voice.m4a')).toEqual({ samples: [1, 2, 3], duration: 1000 });
  expect(native.fetchBlob).not.toHaveBeenCalled();
});

onIOS('users reach a saved file whatever type its sender gave it, though they cannot open its folder', async () => {
  native.fetchBlob?.mockImplementation(async (options, ...values) => {
    await null;
    (values.at(-1) as Tell)(null, 'path', (options as { path: string }).path);
  });
  const open = jest.fn(async (path: string) => {
    if (path.endsWith('.dwg')) throw new Error('The phone cannot show files of this type');
  });
  const shareAsync = jest.fn();
  Object.assign(answers, { open, shareAsync });
  const { result } = renderHook(() => useDownload());
  const save = (fileName: string) => {
    const file = { id: 'k7', fileName, contentType: 'application/octet-stream', absoluteFileUrl: 'https://files.test' };
    return act(() => result.current.downloadFile(file));
  };
  await save('Plan 1.docx');
  expect(open).toHaveBeenLastCalledWith(`${folders.downloads}/k7Plan 1.docx`);
  expect(shareAsync).not.toHaveBeenCalled();
  await save('plan.dwg');
  expect(shareAsync).toHaveBeenCalledWith(`file://${folders.downloads}/k7plan.dwg`, {});
});
