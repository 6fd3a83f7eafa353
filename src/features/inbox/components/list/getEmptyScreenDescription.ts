import { getTranslator } from '@/i18n/getTranslator';
import type { ConversationStatusValue } from '@/model/conversation';

/** The text for a status without conversations. */
export function getEmptyScreenDescription(status?: ConversationStatusValue, t = getTranslator()) {
  const { opened, snoozed, closed, trash, spam } = t.inbox.empty;
  const texts = { OPEN: opened, SNOOZED: snoozed, DONE: closed, ARCHIVED: trash, SPAM: spam };
  const { title, description } = texts[status ?? 'OPEN'] ?? opened;
  return { title: title(), description: description() };
}
