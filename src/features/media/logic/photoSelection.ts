import { getContentType } from '@/model/fileKinds';
import type { LocalAttachment } from '@/model/files';
import type { LibraryPhoto } from '@/platform/pickers.types';

/** Converts a photo to an attachment. `undefined` if its file type is unknown. */
export function toPhotoAttachment({ uri, filename, extension, fileSize }: LibraryPhoto): LocalAttachment | undefined {
  const type = extension && getContentType(`.${extension.toLowerCase()}`);
  return type ? { id: uri, name: filename, uri, filename, size: fileSize, type } : undefined;
}

/** The number of the photo in the selection, from 1 on; 0 if it is not selected. */
export const getPlace = (selection: LocalAttachment[], uri: string) => selection.findIndex(({ id }) => id === uri) + 1;
