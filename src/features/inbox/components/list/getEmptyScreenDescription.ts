/*
 * Looks up the texts by status and calls both translations, so callers receive results, not
 * functions.
 */
import type { Translator } from '@/i18n/Translator';
import type { ConversationStatusValue } from '@/model/conversation';

/** The title and the description for a status without conversations. */
export function getEmptyScreenDescription(t: Translator, status: ConversationStatusValue = 'OPEN') {
  const { opened, snoozed, closed, trash, spam } = t.inbox.empty;
  // Two names differ: `DONE` uses the `closed` texts, `ARCHIVED` the `trash` texts.
  const texts = { OPEN: opened, SNOOZED: snoozed, DONE: closed, ARCHIVED: trash, SPAM: spam };
  const { title, description } = texts[status];
  return { title: title(), description: description() };
}
