import type { Translator } from '@/i18n/Translator';
import type { ConversationLastActivity } from '@/model/conversation';
import { getNameString } from '@/model/names';

/** `author` is shown in front of a note. */
export type Preview = { kind: 'note' | 'message'; text: string; author?: string };

/** A row has one line: what stood on several is joined. */
const toLine = (text: string) => text.trim().replace(/\s+/g, ' ');

export function getPreview(t: Translator, activity?: ConversationLastActivity): Preview {
  if (activity?.type === 'NOTE') {
    const { text = '', writtenBy } = activity;
    const author = writtenBy && getNameString(t, writtenBy.firstName, writtenBy.lastName);
    return { kind: 'note', text: toLine(text), author };
  }
  return { kind: 'message', text: toLine(activity?.payload ?? t.inbox.lastMessageIsAttachment()) };
}
