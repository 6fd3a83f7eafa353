/*
 * Builds a string from the parts that shape a row: text, files, footer, header, buttons and
 * reactions. `getItemType` picks the parts by the kind of entry, and the helpers each add a suffix
 * for what is present. Long and short content get different strings, as their heights differ.
 */
import { isAudio, isImage, isPDF, isVideo } from '@/model/fileKinds';
import type { MessageAttachment, TimelineMessage } from '@/model/timeline';
import { isActivityLogEntry } from './getIdFromTimelineObject';
import type { TimelineRow } from './toDisplayList';

// The list reuses the views of a row for another one of the same type. So rows with the same result must look alike.

const LONG_TEXT = 30;
/**
 * This limit is inclusive, unlike `LONG_TEXT`: four reactions are many, but a text of 30
 * characters is still short.
 */
const MANY_REACTIONS = 4;

type File = Pick<MessageAttachment, 'contentType' | 'fileName'>;
type Length = '' | '_LONG';

const getLength = (text: string): Length => (text.length > LONG_TEXT ? '_LONG' : '');

function getAttachmentItemType({ contentType, fileName }: File) {
  // Turns '' into `undefined`, so that an empty type counts as a missing one.
  const type = contentType || undefined;
  if (isImage(fileName, type)) return 'IMAGE';
  if (isVideo(fileName, type)) return 'VIDEO';
  if (isAudio(type)) return 'AUDIO';
  return isPDF(fileName, type) ? 'PDF' : 'FILE';
}

function getFilesItemType(files: readonly File[]) {
  if (files.length > 1) return '_ATTACHMENTS_MULTIPLE';
  // An empty list gets the type without a kind of file, while a missing list adds nothing at all.
  return files[0] ? `_ATTACHMENTS_SINGLE_${getAttachmentItemType(files[0])}` : '_ATTACHMENTS_SINGLE';
}

function getMessageItemType({ payload, attachments, footer }: Partial<TimelineMessage>) {
  const text = payload ? `_PAYLOAD${getLength(payload)}` : '';
  const files = attachments ? getFilesItemType(attachments) : '';
  return `MESSAGE${text}${files}${footer ? `_FOOTER${getLength(footer)}` : ''}`;
}

function getWhatsAppHeaderItemType({ headerPayload, headerFormatType, headerAttachment }: Partial<TimelineMessage>) {
  const text = headerPayload ? `_PAYLOAD${getLength(headerPayload)}` : '';
  // The format that the message names comes first. The file itself is examined only without it.
  const file = headerAttachment ? `_ATTACHMENT_${headerFormatType || getAttachmentItemType(headerAttachment)}` : '';
  return `WHATS_APP_HEADER${text}${file}`;
}

/**
 * From two buttons on, the number is part of the type: three give `_LONG_3`, one gives no suffix.
 */
const getWhatsAppButtonsItemType = (buttons: readonly unknown[]) =>
  `WHATS_APP_BUTTONS_BUTTONS${buttons.length > 1 ? `_LONG_${buttons.length}` : ''}`;

export function getItemType(entry: TimelineRow): string {
  if (isActivityLogEntry(entry)) return 'ACTIVITY_LOG';
  switch (entry.timelineType) {
    case 'NOTE': {
      const count = entry.reactions?.length ?? 0;
      const reactions = count > 0 ? `_REACTIONS${count >= MANY_REACTIONS ? '_LONG' : ''}` : '';
      return `NOTE${getLength(entry.content ?? '')}${reactions}`;
    }
    case 'MAIL':
      return `MAIL${entry.excerpt ? '_EXCERPT' : ''}${entry.subject ? '_SUBJECT' : ''}`;
    case 'MESSAGE':
      return getMessageItemType(entry);
    case 'MESSAGE_WHATS_APP_LIST':
      return `MESSAGE_WHATS_APP_LIST_${getMessageItemType(entry)}${entry.listButtonTitle ? '_SECTION_BUTTON' : ''}`;
    case 'MESSAGE_WHATS_APP_INTERACTIVE':
    case 'MESSAGE_WHATS_APP_QUICK_REPLY': {
      // Without `buttons` the part is left out, so that `join` does not leave a double underscore.
      const buttons = entry.buttons ? [getWhatsAppButtonsItemType(entry.buttons)] : [];
      const parts = [getWhatsAppHeaderItemType(entry), ...buttons, getMessageItemType(entry)];
      return `MESSAGE_WHATS_APP_INTERACTIVE_${parts.join('_')}`;
    }
    default:
      return entry.timelineType;
  }
}
