import { extractFileNameFromUrl, getContentType, getExtension } from '@/model/fileKinds';
import type { MessageAttachment } from '@/model/timeline';
import { platformName } from '@/platform/deviceInfo';
import { folders } from '@/platform/files';

type Text = string | null | undefined;
type File = Partial<MessageAttachment>;

/** Senders also give these types to other files. Windows, for example, takes a CSV file for an old Excel sheet. */
const VAGUE_TYPES = ['text/plain', 'application/zip', 'application/msword', 'application/vnd.ms-excel'];

/** The MIME type of a file. If the sender's type is vague or unknown, the extension of the name decides. */
export function getMimeType(name: Text, contentType?: Text): string | undefined {
  const extension = getExtension(name, contentType);
  const type = extension && getContentType(`.${extension}`);
  if (type && !VAGUE_TYPES.includes(type)) return type;
  return (name?.includes('.') && getContentType(name)) || type;
}

/** The path for a downloaded file. Pictures and videos have another folder than other files. */
export function getMediaPath(name: string, isMedia = false): string {
  if (!isMedia) return `${folders.downloads}/${name}`;
  return `${platformName === 'ios' ? folders.documents : folders.photos}/${name}`;
}

export function getFileNameWithExtension(name: Text, contentType?: Text): string {
  const extension = getExtension(name, contentType);
  const type = getMimeType(name, contentType);
  if (!type) return name ?? '';
  if (!name) return `.${extension}`;
  // The name may have another extension of the same type, such as "jpeg" and "jpg".
  const isComplete = name.includes('.') && getContentType(name) === type;
  return isComplete ? name : `${name}.${extension}`;
}

/** Senders choose the names of files. A name such as "../a" or ".." must not lead out of the folder. */
const toPathPart = (text: string) => text.replace(/[/\\\0]|^\.+$/g, '_');

/** In bytes. Phones cannot store a file with a longer name. */
const LONGEST_NAME = 255;

/** Cuts the beginning of a text that is too long, since the end of a file's name tells its type. */
function toLastPart(text: string, size: number) {
  const characters = [...text];
  let left = size;
  const cut = characters.findLastIndex((character) => {
    // Characters outside of ASCII have up to 4 bytes.
    left -= character < '\x80' ? 1 : 4;
    return left < 0;
  });
  return characters.slice(cut + 1).join('');
}

/**
 * Until a file is sent, its id can be an address on this device: long, and the same as that of other files except for its
 * end.
 */
const toShortId = (id: string) => (id.includes('/') ? id.slice(-40) : id);

/** Some functions of the phones read a path as a URL, in which these characters have a meaning. */
const toPlainPart = (text: string) => toPathPart(text).replace(/[%#?]/g, '_');

/** The name that the user sees, and the name of the file on this device. */
export function getFileNames({ id = '', fileName, contentType, absoluteFileUrl = '' }: File) {
  const name = toPathPart(getFileNameWithExtension(fileName || extractFileNameFromUrl(absoluteFileUrl), contentType));
  const shortId = toShortId(id);
  return { name, localName: toPlainPart(shortId + toLastPart(name, LONGEST_NAME - shortId.length)) };
}

/**
 * The path for a file to share. In a folder of its own it has the name that its recipient shall see, and no download of the
 * same file overwrites or deletes it.
 */
export const getSharePath = (file: File): string =>
  `${folders.cache}/share/${toPlainPart(toShortId(file.id ?? ''))}/${getFileNames({ ...file, id: '' }).localName}`;

/**
 * The address for a download. The parameter asks the server to mark the file as one to save, not to show. The address of a
 * file on this device would lead nowhere with it.
 */
export const toDownloadAddress = (address: string) =>
  address.startsWith('http')
    ? `${address}${address.includes('?') ? '&' : '?'}headerContentDisposition=attachment`
    : address;
