import { FILE_ORIGIN } from '../../data/fileOrigin';
import type { SandboxFile } from '../../data/world';
import { contentTypeOf } from './contentType';
import { getPhotoBlurhash, type Look, makeBytes } from './makeBytes';

export const fileAddress = (id: string, name: string) =>
  `${FILE_ORIGIN}/files/${encodeURIComponent(id)}/${encodeURIComponent(name)}?v=1`;

/**
 * A file whose content is generated when it is first opened. Its extension decides: png a picture, pdf a PDF, wav a
 * voice message, mp4 a video, otherwise a text. The same id gives the same content. `look` chooses the kind of picture.
 * Add the file to `workspace.files`, or its address returns 404.
 */
export function demoFile(file: { id: string; name: string; createdAt: string; look?: Look }): SandboxFile {
  const { id, name, createdAt, look = 'photo' } = file;
  let made: Uint8Array | undefined;
  const bytes = () => (made ??= makeBytes(id, name, look));
  return {
    id,
    name,
    contentType: contentTypeOf(name),
    fileUrl: fileAddress(id, name),
    createdAt,
    get fileSizeBytes() {
      return bytes().length;
    },
    bytes,
    blurhash: look === 'photo' && name.endsWith('.png') ? getPhotoBlurhash(id) : null,
  };
}
