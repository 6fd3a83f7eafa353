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

type MediaFile = Parameters<typeof BlobUtil.MediaCollection.createMediafile>[0];
type MediaKind = Parameters<typeof BlobUtil.MediaCollection.createMediafile>[1];

/** Not with `copyToMediaStore`: before Android 10 it never answers if the device has no space for the copy. */
async function copyBeforeAndroid10(path: string, file: MediaFile, kind: MediaKind) {
  // The package stores the file under its encoded name, and beside it an empty one under the plain name.
  const safeFile = { ...file, name: file.name.replace(/[^\w.-]/g, '_') };
  const address = await BlobUtil.MediaCollection.createMediafile(safeFile, kind);
  const copy = address.replace('file://', '');
  try {
    await BlobUtil.fs.cp(path, copy);
  } catch (error) {
    await removeFile(copy);
    throw error;
  }
  await BlobUtil.fs.scanFile([{ path: copy, mime: file.mimeType }]);
}

/** Moves the file into the photo library. Nobody needs the original, which is in the app's cache folder. */
export async function saveToPhotoLibrary(path: string, mimeType: string): Promise<void> {
  const file = { name: path.split('/').at(-1) ?? '', parentFolder: '', mimeType };
  const kind = mimeType.includes('video/') ? 'Video' : 'Image';
  try {
    if (isBeforeAndroid10()) await copyBeforeAndroid10(path, file, kind);
    else await BlobUtil.MediaCollection.copyToMediaStore(file, kind, path);
  } finally {
    await removeFile(path);
  }
}
