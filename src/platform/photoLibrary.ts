import { requireNativeModule } from 'expo';
import * as ImagePicker from 'expo-image-picker';
import { toFileAddress } from './toFileAddress';

/** Asks the user for permission if they have not decided yet. Permission for some of the photos is enough. */
export async function hasIOSPermissions(): Promise<boolean> {
  const held = await ImagePicker.getMediaLibraryPermissionsAsync();
  return held.granted || (await ImagePicker.requestMediaLibraryPermissionsAsync()).granted;
}

export const hasAndroidPermission = async (): Promise<boolean> => true;

/** The native module without the package's own code, of which the app needs little. */
type Library = { saveToLibraryAsync: (address: string) => Promise<void> };

/** Copies the file into the photo library. */
export async function saveToPhotoLibrary(path: string, _mimeType: string): Promise<void> {
  await requireNativeModule<Library>('ExpoMediaLibrary').saveToLibraryAsync(toFileAddress(path));
}
