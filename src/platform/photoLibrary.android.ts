import { PermissionsAndroid, Platform } from 'react-native';
import BlobUtil from 'react-native-blob-util';
import { removeFile } from './files';

/** Before Android 10, apps need a permission to add photos, and the gallery has to be told about them. */
const isBeforeAndroid10 = () => Number(Platform.Version) < 29;

/** Whether the app may save files for the user. Asks for permission if they have not decided yet. */
export async function hasAndroidPermission(): Promise<boolean> {
  if (!isBeforeAndroid10()) return true;
  const answer = await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.WRITE_EXTERNAL_STORAGE);
  return answer === PermissionsAndroid.RESULTS.GRANTED;
}

export const hasIOSPermissions = async (): Promise<boolean> => true;

/** Moves the file into the photo library. Nobody needs the original, which is in the app's cache folder. */
export async function saveToPhotoLibrary(path: string, mimeType: string): Promise<void> {
  const name = path.split('/').at(-1) ?? '';
  // Before Android 10 the package stores the file under its encoded name, and beside it an empty one under the plain name.
  const safeName = isBeforeAndroid10() ? name.replace(/[^\w.-]/g, '_') : name;
  const file = { name: safeName, parentFolder: '', mimeType };
  const kind = mimeType.includes('video/') ? 'Video' : 'Image';
  try {
    const address = await BlobUtil.MediaCollection.copyToMediaStore(file, kind, path);
    if (isBeforeAndroid10()) await BlobUtil.fs.scanFile([{ path: address.replace('file://', ''), mime: mimeType }]);
  } finally {
    await removeFile(path);
  }
}
