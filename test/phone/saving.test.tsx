import { Platform } from 'react-native';
import { folders, openFile, startDownload } from '@/platform/files';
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

onIOS('a downloaded file opens in the preview of our own, which also shows above cards', async () => {
  const open = jest.fn();
  Object.assign(answers, { open });
  await openFile('/documents/k7Plan 1.docx', 'application/msword');
  expect(open).toHaveBeenCalledWith('/documents/k7Plan 1.docx');
});

onIOS('a recording that is still on the phone is measured without a download', async () => {
  expect(await readWaveform('file:///caches/voice.m4a', '1')).toEqual({ samples: [1, 2, 3], duration: 1000 });
  expect(native.fetchBlob).not.toHaveBeenCalled();
});
