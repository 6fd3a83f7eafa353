import type { ImagePickerAsset } from 'expo-image-picker';
import type { PickedAsset } from './pickers.types';

export function toPickedAsset(asset: ImagePickerAsset): PickedAsset {
  return {
    filename: asset.fileName ?? undefined,
    localIdentifier: asset.assetId ?? undefined,
    path: asset.uri,
    size: asset.fileSize,
    mime: asset.mimeType,
  };
}
