import { chooseFiles, toPickedAsset } from './chooseFiles.web';
import { rememberPhotos } from './newestPhotos.web';
import type { MediaKind, PickedAsset } from './pickers.types';

const ACCEPT: Record<MediaKind, string> = { any: 'image/*,video/*', photo: 'image/*', video: 'video/*' };

export async function openPhotoPicker(options: { multiple: boolean; kind: MediaKind }): Promise<PickedAsset[]> {
  const files = await chooseFiles({ multiple: options.multiple, accept: ACCEPT[options.kind] });
  const assets = files.map(toPickedAsset);
  rememberPhotos(assets);
  return assets;
}
