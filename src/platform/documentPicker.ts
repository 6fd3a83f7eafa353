import * as DocumentPicker from 'expo-document-picker';
import { PickerError } from './PickerError';
import type { PickedDocument } from './pickers.types';

/** Opens the document picker for one file of the given MIME types. Rejects with a `PickerError` if the user cancels. */
export async function openDocumentPicker(types: string[]): Promise<PickedDocument[]> {
  const result = await DocumentPicker.getDocumentAsync({
    type: types,
    copyToCacheDirectory: true,
  });
  if (result.canceled) throw new PickerError('E_PICKER_CANCELLED');
  return result.assets.map(({ name, uri, mimeType, size }) => ({ name, uri, type: mimeType, size }));
}
