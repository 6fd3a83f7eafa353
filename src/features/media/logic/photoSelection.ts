import { getContentType } from '@/model/fileKinds';
import type { LocalAttachment } from '@/model/files';
import type { LibraryPhoto } from '@/platform/pickers.types';

/** A photo of the strip as a file to send. Nothing for one whose kind is unknown. */
export function toPhotoAttachment({ uri, filename, extension, fileSize }: LibraryPhoto): LocalAttachment | undefined {
  const type = extension && getContentType(`.${extension.toLowerCase()}`);
  return type ? { id: uri, name: filename, uri, filename, size: fileSize, type } : undefined;
}

/** Where the photo stands in the selection, counted from 1; 0 when it does not. */
export const getPlace = (selection: LocalAttachment[], uri: string) => selection.findIndex(({ id }) => id === uri) + 1;
