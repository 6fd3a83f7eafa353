import { FILE_ORIGIN } from '../../data/fileOrigin';
import type { SandboxFile } from '../../data/world';
import { contentTypeOf } from './contentType';
import { getPhotoBlurhash, type Look, makeBytes } from './makeBytes';

export const fileAddress = (id: string, name: string) =>
  `${FILE_ORIGIN}/files/${encodeURIComponent(id)}/${encodeURIComponent(name)}?v=1`;

/**
 * A file whose bytes are made when somebody first opens it: by its ending a picture (png), a PDF, a voice clip (wav),
 * a film (mp4) or a text. Equal ids give equal bytes. `look` picks another kind of picture. Register it in
 * `workspace.files`, or its address answers 404.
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
