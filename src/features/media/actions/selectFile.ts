import { getContentType } from '@/model/fileKinds';
import type { LocalAttachment } from '@/model/files';
import { openDocumentPicker } from '@/platform/documentPicker';
import { PickerError } from '@/platform/PickerError';
import type { PickedDocument } from '@/platform/pickers.types';
import { checkMessageSize } from './checkMessageSize';
import { tellPickingFailed } from './tellPickingFailed';

const types = (...extensions: string[]) => extensions.flatMap((extension) => getContentType(`.${extension}`) ?? []);

/** The file types that can be picked. */
const ALLOWED_FILE_PICKER_TYPES: string[] = [
  ...types('csv', 'doc', 'docx', 'pdf', 'ppt', 'pptx', 'xls', 'xlsx', 'zip'),
  // Android's type for CSV files. Without it the picker shows them, but they cannot be pressed.
  'text/comma-separated-values',
  'audio/*',
  'video/*',
];

function toAttachment({ name, uri, type, size }: PickedDocument): LocalAttachment {
  return {
    name,
    filename: name,
    uri,
    type: type || getContentType(name) || 'application/octet-stream',
    size: size || 1,
    id: uri,
  };
}

/**
 * Returns the given list with the picked file added, or as it is if the user has cancelled. `undefined` if the file is too
 * large for the message, or after a failure, which it reports to the user.
 */
export async function selectFile(attachments: LocalAttachment[], allowedTypes = ALLOWED_FILE_PICKER_TYPES) {
  try {
    const picked = await openDocumentPicker(allowedTypes);
    if (!checkMessageSize([...attachments, ...picked])) return undefined;
    return [...attachments, ...picked.map(toAttachment)];
  } catch (failure) {
    if (failure instanceof PickerError) return attachments;
    tellPickingFailed(failure);
    return undefined;
  }
}
