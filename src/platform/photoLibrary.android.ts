import { PermissionsAndroid, Platform } from 'react-native';
import BlobUtil from 'react-native-blob-util';
import { removeFile } from './files';

/** Since version 10 every app may add files of its own to what the user keeps, and the gallery hears of them. */
const isOpen = () => Number(Platform.Version) >= 29;

/** Whether the app may save files for the user; asks when that is open. */
export async function hasAndroidPermission(): Promise<boolean> {
  if (isOpen()) return true;
  const answer = await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.WRITE_EXTERNAL_STORAGE);
  return answer === PermissionsAndroid.RESULTS.GRANTED;
}

export const hasIOSPermissions = async (): Promise<boolean> => true;

/** Moves the file among the user's photos: left where it was, it would be there twice. */
export async function saveToPhotoLibrary(path: string, mimeType: string): Promise<void> {
  const file = { name: path.split('/').at(-1) ?? '', parentFolder: '', mimeType };
  const kind = mimeType.includes('video/') ? 'Video' : 'Image';
  try {
    const address = await BlobUtil.MediaCollection.copyToMediaStore(file, kind, path);
    if (!isOpen()) await BlobUtil.fs.scanFile([{ path: decodeURI(address.replace('file://', '')), mime: mimeType }]);
  } finally {
    await removeFile(path);
  }
}
