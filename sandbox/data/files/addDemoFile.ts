import type { SandboxFile, WorkspaceData } from '../world';
import { addGeneratedFile } from './addGeneratedFile';
import { contentTypeOf } from './contentTypeOf';
import { getPhotoBlurhash, type Look, makeBytes } from './makeBytes';

type DemoFile = { id: string; name: string; createdAt: string; look?: Look };

/**
 * Adds a file with generated content. Its extension decides: png a picture, pdf a PDF, wav a voice message, mp4 a video,
 * gif an animation, otherwise a text. The same id gives the same content. `look` chooses the kind of picture.
 */
export function addDemoFile(workspace: WorkspaceData, file: DemoFile): SandboxFile {
  const { id, name, createdAt, look = 'photo' } = file;
  const blurhash = look === 'photo' && name.endsWith('.png') ? getPhotoBlurhash(id) : null;
  const contentType = contentTypeOf(name);
  return addGeneratedFile(workspace, { id, name, contentType, createdAt, blurhash }, () => makeBytes(id, name, look));
}
