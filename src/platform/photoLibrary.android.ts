import { PermissionsAndroid, Platform } from 'react-native';
import BlobUtil from 'react-native-blob-util';

const { READ_EXTERNAL_STORAGE, READ_MEDIA_IMAGES, READ_MEDIA_VIDEO } = PermissionsAndroid.PERMISSIONS;

/** Whether the app may save pictures and films; asks the user when that is open. */
export async function hasAndroidPermission(): Promise<boolean> {
  // Newer systems ask for pictures and films apart.
  const needed = Number(Platform.Version) >= 33 ? [READ_MEDIA_IMAGES, READ_MEDIA_VIDEO] : [READ_EXTERNAL_STORAGE];
  const held = await Promise.all(needed.map((permission) => PermissionsAndroid.check(permission)));
  if (held.every(Boolean)) return true;
  const answers = await PermissionsAndroid.requestMultiple(needed);
  return needed.every((permission) => answers[permission] === PermissionsAndroid.RESULTS.GRANTED);
}

export const hasIOSPermissions = async (): Promise<boolean> => true;

/** Puts a copy of the file among the user's photos. */
export async function saveToPhotoLibrary(path: string, contentType: string): Promise<void> {
  const file = { name: path.split('/').at(-1) ?? '', parentFolder: '', mimeType: contentType };
  await BlobUtil.MediaCollection.copyToMediaStore(file, contentType.includes('video/') ? 'Video' : 'Image', path);
}
