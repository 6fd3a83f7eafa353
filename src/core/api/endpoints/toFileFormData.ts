import type { LocalAttachment } from '@/model/files';
import { toFilePart } from '@/platform/filePart';

/** The body of a file upload: one part "files" for each file, in order. */
export async function toFileFormData(
  files: Pick<LocalAttachment, 'id' | 'uri' | 'name' | 'type'>[],
): Promise<FormData> {
  const form = new FormData();
  for (const part of await Promise.all(files.map(toFilePart))) form.append('files', part);
  return form;
}
