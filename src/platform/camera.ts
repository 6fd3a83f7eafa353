import * as ImagePicker from 'expo-image-picker';
import { PickerError } from './PickerError';
import type { PickedAsset } from './pickers.types';
import { toPickedAsset } from './toPickedAsset';

/** Takes one photo or video. Rejects with a `PickerError` if the user cancels or refuses the permission. */
export async function openCamera(kind: 'photo' | 'video'): Promise<PickedAsset> {
  const permission = await ImagePicker.requestCameraPermissionsAsync();
  if (!permission.granted) throw new PickerError('E_NO_CAMERA_PERMISSION');
  const options: ImagePicker.ImagePickerOptions = { mediaTypes: kind === 'photo' ? ['images'] : ['videos'] };
  const result = await ImagePicker.launchCameraAsync(options).catch((error) => {
    // Before Android 10 the package also asks for permission to store files.
    throw error.code === 'ERR_USER_REJECTED_PERMISSIONS' ? new PickerError('E_NO_CAMERA_PERMISSION') : error;
  });
  const asset = result.assets?.[0];
  if (!asset) throw new PickerError('E_PICKER_CANCELLED');
  return toPickedAsset(asset);
}
