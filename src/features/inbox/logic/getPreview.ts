import type { Translator } from '@/i18n/Translator';
import type { ConversationLastActivity } from '@/model/conversation';
import { getNameString } from '@/model/names';

/** `author` is set for notes only. */
type Preview = { kind: 'note' | 'message'; text: string; author?: string };

/**
 * More than fits in a row, even on a very wide screen. A browser needs seconds to lay out some long texts, such as
 * thousands of accents.
 */
const MOST_CHARACTERS = 800;

/** Joins the lines of a text, since a row shows only one. */
const toLine = (text: string) => text.trim().replace(/\s+/g, ' ').slice(0, MOST_CHARACTERS);

export function getPreview(t: Translator, activity?: ConversationLastActivity): Preview {
  if (activity?.type === 'NOTE') {
    const { text = '', writtenBy } = activity;
    const author = writtenBy && getNameString(t, writtenBy.firstName, writtenBy.lastName);
    return { kind: 'note', text: toLine(text), author };
  }
  return { kind: 'message', text: toLine(activity?.payload ?? t.inbox.lastMessageIsAttachment()) };
}
