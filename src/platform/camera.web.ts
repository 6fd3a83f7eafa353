import { chooseFiles, toPickedAsset } from './chooseFiles.web';
import { rememberPhotos } from './newestPhotos.web';
import { PickerError } from './PickerError';
import type { PickedAsset } from './pickers.types';

export async function openCamera(kind: 'photo' | 'video'): Promise<PickedAsset> {
  const accept = kind === 'photo' ? 'image/*' : 'video/*';
  const [file] = await chooseFiles({ multiple: false, accept, capture: 'environment' });
  if (!file) throw new PickerError('E_PICKER_CANCELLED');
  const asset = toPickedAsset(file);
  rememberPhotos([asset]);
  return asset;
}
