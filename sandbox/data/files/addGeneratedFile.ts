import { FILE_ORIGIN } from '../fileOrigin';
import type { SandboxFile, WorkspaceData } from '../world';

/** The query shows whether a client wrongly takes everything after the last slash for the file's name. */
export const fileAddress = (id: string, name: string) =>
  `${FILE_ORIGIN}/files/${encodeURIComponent(id)}/${encodeURIComponent(name)}?v=1`;

type NewFile = Pick<SandboxFile, 'id' | 'name' | 'contentType' | 'createdAt' | 'blurhash'>;

/** Adds a file whose content is generated when it is first needed. */
export function addGeneratedFile(workspace: WorkspaceData, file: NewFile, generate: () => Uint8Array): SandboxFile {
  const { id, name, contentType, createdAt, blurhash } = file;
  let generated: Uint8Array | undefined;
  const bytes = () => (generated ??= generate());
  // No object spread: compiled for tests, it would call the getter at once and so generate all files at the start.
  const added: SandboxFile = {
    id,
    name,
    contentType,
    fileUrl: fileAddress(id, name),
    createdAt,
    get fileSizeBytes() {
      return bytes().length;
    },
    bytes,
    blurhash,
  };
  workspace.files.set(id, added);
  return added;
}
