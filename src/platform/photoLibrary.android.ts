import { PermissionsAndroid } from 'react-native';
import { removeFile } from './files';
import { copyToPublicFolder, isBeforeAndroid10 } from './mediaStore';

/** Whether the app may save files for the user. Asks for permission if they have not decided yet. */
export async function hasAndroidPermission(): Promise<boolean> {
  if (!isBeforeAndroid10()) return true;
  const answer = await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.WRITE_EXTERNAL_STORAGE);
  return answer === PermissionsAndroid.RESULTS.GRANTED;
}

export const hasIOSPermissions = async (): Promise<boolean> => true;

/** Moves the file into the photo library. Nobody needs the original, which is in the app's cache folder. */
export async function saveToPhotoLibrary(path: string, mimeType: string): Promise<void> {
  try {
    await copyToPublicFolder(path, mimeType, mimeType.includes('video/') ? 'Video' : 'Image');
  } finally {
    await removeFile(path);
  }
}
