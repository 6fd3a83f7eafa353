import { extractFileNameFromUrl, getContentType, getExtension } from '@/model/fileKinds';
import type { MessageAttachment } from '@/model/timeline';
import { platformName } from '@/platform/deviceInfo';
import { folders } from '@/platform/files';

type Text = string | null | undefined;
type File = Partial<MessageAttachment>;

export const getFileExtension = getExtension;

export function getMimeType(name: Text, contentType?: Text): string | undefined {
  const extension = getFileExtension(name, contentType);
  return extension && getContentType(`.${extension}`);
}

/** Where a download goes: pictures and films lie apart from all other files. */
export function getMediaPath(name: string, isMedia = false): string {
  if (!isMedia) return `${folders.downloads}/${name}`;
  return `${platformName === 'ios' ? folders.documents : folders.photos}/${name}`;
}

export function getFileNameWithExtension(name: Text, contentType?: Text): string {
  const extension = getFileExtension(name, contentType);
  const type = extension && getContentType(`.${extension}`);
  if (!type) return name ?? '';
  if (!name) return `.${extension}`;
  // Cameras write it in capitals, and many kinds of file have several.
  const isComplete = name.toLowerCase().includes(extension) || getContentType(name) === type;
  return isComplete ? name : `${name}.${extension}`;
}

/** Senders name their files: a name must not lead out of the folder that the file is meant for. */
const toPathPart = (text: string) => text.replace(/[/\\\0]/g, '_');

/** What the user sees, and how the file is called on this device. */
export function getFileNames({ id = '', fileName, contentType, absoluteFileUrl = '' }: File) {
  const name = toPathPart(getFileNameWithExtension(fileName || extractFileNameFromUrl(absoluteFileUrl), contentType));
  // Phones take the path for an address in places, where these signs would end it.
  return { name, localName: toPathPart(id + name).replace(/[%#?]/g, '_') };
}

/** Asks the server for the file itself and not for a page that shows it. */
export const toDownloadAddress = (address: string) =>
  `${address}${address.includes('?') ? '&' : '?'}headerContentDisposition=attachment`;
