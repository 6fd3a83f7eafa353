import * as ImagePicker from 'expo-image-picker';
import { PickerError } from './PickerError';
import type { MediaKind, PickedAsset } from './pickers.types';
import { toPickedAsset } from './toPickedAsset';

const MEDIA_TYPES: Record<MediaKind, ImagePicker.MediaType[]> = {
  any: ['images', 'videos'],
  photo: ['images'],
  video: ['videos'],
};

/** Opens the photo library. Rejects with a `PickerError` if the user cancels or refuses the permission. */
export async function openPhotoPicker(options: { multiple: boolean; kind: MediaKind }): Promise<PickedAsset[]> {
  const permission = await ImagePicker.requestMediaLibraryPermissionsAsync();
  if (!permission.granted) throw new PickerError('E_NO_LIBRARY_PERMISSION');
  const result = await ImagePicker.launchImageLibraryAsync({
    mediaTypes: MEDIA_TYPES[options.kind],
    allowsMultipleSelection: options.multiple,
    // Makes iOS convert photos to JPEG. Browsers cannot show its own format.
    preferredAssetRepresentationMode: ImagePicker.UIImagePickerPreferredAssetRepresentationMode.Compatible,
    // iPhones store videos as MOV, but WhatsApp only accepts MP4 in the header of a template. This converts them.
    ...(options.kind === 'video' && { videoExportPreset: ImagePicker.VideoExportPreset.HighestQuality }),
  });
  if (result.canceled) throw new PickerError('E_PICKER_CANCELLED');
  return result.assets.map(toPickedAsset);
}
