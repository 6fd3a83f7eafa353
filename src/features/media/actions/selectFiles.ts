/*
 * Lets the user pick documents and returns them as attachments behind the ones already held. Both
 * exports run through `select` and differ only in whether several files can be picked at once. The
 * files are added all together or not at all.
 */
import { getContentType } from '@/model/fileKinds';
import type { LocalAttachment } from '@/model/files';
import { openDocumentPicker } from '@/platform/documentPicker';
import { PickerError } from '@/platform/PickerError';
import type { PickedDocument } from '@/platform/pickers.types';
import { fitsIntoMessage } from './fitsIntoMessage';

/**
 * An extension without a known type adds nothing to the list, instead of an `undefined` entry.
 */
const types = (...extensions: string[]) => extensions.flatMap((extension) => getContentType(`.${extension}`) ?? []);

/** The file types that can be picked. */
const ALLOWED_FILE_PICKER_TYPES: string[] = [
  ...types('csv', 'doc', 'docx', 'pdf', 'ppt', 'pptx', 'xls', 'xlsx', 'zip'),
  'audio/*',
  'video/*',
];

/**
 * The copy is preferred as the place to read from, but the id stays the original `uri`. An unknown
 * or zero size becomes 1.
 */
function toAttachment({ name, uri, fileCopyUri, type, size }: PickedDocument): LocalAttachment {
  return {
    name: name || fileCopyUri || uri,
    filename: name || uri,
    uri: fileCopyUri || uri,
    type: type || getContentType(name ?? '') || 'application/pdf',
    size: size || 1,
    id: uri,
  };
}

async function select(attachments: LocalAttachment[], allowedTypes: string[], multiple: boolean) {
  try {
    const picked = await openDocumentPicker({ multiple, types: allowedTypes });
    // The files already held count too, since the limit is for the message as a whole.
    if (!fitsIntoMessage([...attachments, ...picked])) return undefined;
    return [...attachments, ...picked.map(toAttachment)];
  } catch (failure) {
    // A `PickerError` of any code gives back the same array. Other failures go on to the caller,
    // which has to handle them.
    if (failure instanceof PickerError) return attachments;
    throw failure;
  }
}

// Both return the given list with the picked files added. `undefined` if they are too large for one message.

export const selectFile = (attachments: LocalAttachment[] = [], allowedTypes = ALLOWED_FILE_PICKER_TYPES) =>
  select(attachments, allowedTypes, false);

export const selectFiles = (attachments: LocalAttachment[] = [], allowedTypes = ALLOWED_FILE_PICKER_TYPES) =>
  select(attachments, allowedTypes, true);
