/*
 * Lets the user choose one file and gives it an address that becomes invalid when the page is
 * closed.
 */
import { chooseFiles } from './chooseFiles.web';
import type { PickedDocument } from './pickers.types';

export async function openDocumentPicker(types: string[]): Promise<PickedDocument[]> {
  const files = await chooseFiles({ multiple: false, accept: types.join(',') });
  return files.map((file) => ({
    name: file.name,
    uri: URL.createObjectURL(file),
    type: file.type || undefined,
    size: file.size,
  }));
}
