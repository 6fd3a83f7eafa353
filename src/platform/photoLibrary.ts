import { requireNativeModule } from 'expo';
import * as ImagePicker from 'expo-image-picker';
import { toFileAddress } from './toFileAddress';

/** Asks only for permission to add photos, not to see those of the user. */
const WRITE_ONLY = true;

/** Whether the app may save photos. Asks the user for permission if they have not decided yet. */
export async function hasIOSPermissions(): Promise<boolean> {
  const held = await ImagePicker.getMediaLibraryPermissionsAsync(WRITE_ONLY);
  return held.granted || (await ImagePicker.requestMediaLibraryPermissionsAsync(WRITE_ONLY)).granted;
}

export const hasAndroidPermission = async (): Promise<boolean> => true;

/** The native module without the package's own code, of which the app needs little. */
type Library = { saveToLibraryAsync: (address: string) => Promise<void> };

/** Copies the file into the photo library. */
export async function saveToPhotoLibrary(path: string, _mimeType: string): Promise<void> {
  await requireNativeModule<Library>('ExpoMediaLibrary').saveToLibraryAsync(toFileAddress(path));
}
