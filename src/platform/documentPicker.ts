import * as DocumentPicker from 'expo-document-picker';
import { PickerError } from './PickerError';
import type { PickedDocument } from './pickers.types';

/** Opens the document picker for the given MIME types. Rejects with a `PickerError` if the user cancels. */
export async function openDocumentPicker(options: { multiple: boolean; types: string[] }): Promise<PickedDocument[]> {
  const result = await DocumentPicker.getDocumentAsync({
    type: options.types,
    multiple: options.multiple,
    copyToCacheDirectory: true,
  });
  if (result.canceled) throw new PickerError('E_PICKER_CANCELLED');
  return result.assets.map(({ name, uri, mimeType, size }) => ({
    name,
    uri,
    fileCopyUri: uri,
    type: mimeType,
    size,
  }));
}
