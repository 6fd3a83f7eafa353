import { getContentType } from '@/model/fileKinds';
import type { LocalAttachment } from '@/model/files';
import { openCamera as takeWithCamera } from '@/platform/camera';
import { PickerError } from '@/platform/PickerError';
import { openPhotoPicker } from '@/platform/photoPicker';
import type { PickedAsset } from '@/platform/pickers.types';
import { checkMessageSize } from './checkMessageSize';
import { showNoPermissionsAlert } from './showNoPermissionsAlert';
import { tellPickingFailed } from './tellPickingFailed';

function toAttachment(asset: PickedAsset, usualType: string): LocalAttachment {
  const { filename, localIdentifier, path, size, mime } = asset;
  const name = filename || localIdentifier || path;
  return {
    name,
    filename: name,
    uri: path,
    type: mime || getContentType(name) || usualType,
    size: size || 1,
    // Without full access to the photo library the picker returns no `localIdentifier`.
    id: localIdentifier || path,
  };
}

async function add(attachments: LocalAttachment[], usualType: string, pick: () => Promise<PickedAsset[]>) {
  try {
    const picked = await pick();
    if (!checkMessageSize([...attachments, ...picked])) return undefined;
    return [...attachments, ...picked.map((asset) => toAttachment(asset, usualType))];
  } catch (failure) {
    if (!(failure instanceof PickerError)) tellPickingFailed(failure);
    else if (failure.code !== 'E_PICKER_CANCELLED') showNoPermissionsAlert();
    return undefined;
  }
}

// All return the given list with the picked files added. `undefined` if the user has cancelled, if the files are too large
// for one message, or after a failure, which they report to the user.

export const selectImages = (attachments: LocalAttachment[] = []) =>
  add(attachments, 'image/jpeg', () => openPhotoPicker({ multiple: true, kind: 'any' }));

export const selectImage = (attachments: LocalAttachment[] = []) =>
  add(attachments, 'image/jpeg', () => openPhotoPicker({ multiple: false, kind: 'photo' }));

export const selectVideo = (attachments: LocalAttachment[] = []) =>
  add(attachments, 'video/mp4', () => openPhotoPicker({ multiple: false, kind: 'video' }));

export const openCamera = (kind: 'photo' | 'video' = 'photo', attachments: LocalAttachment[] = []) =>
  add(attachments, kind === 'photo' ? 'image/jpeg' : 'video/mp4', async () => [await takeWithCamera(kind)]);

/** Adds dropped or pasted files of any type. */
export const addFiles = (attachments: LocalAttachment[], files: PickedAsset[]) =>
  add(attachments, 'application/octet-stream', async () => files);
