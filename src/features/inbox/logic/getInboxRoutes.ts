import type { Translator } from '@/i18n/Translator';
import type { ConversationStatusValue } from '@/model/conversation';

export type InboxRoute = { key: ConversationStatusValue; title: string };

/** The status tabs, in order. Spam and trash have no tab; they are opened from the drawer. */
export const getInboxRoutes = (translator: Translator): InboxRoute[] => [
  { key: 'OPEN', title: translator.inbox.openedMessages() },
  { key: 'SNOOZED', title: translator.inbox.snoozedMessages() },
  { key: 'DONE', title: translator.inbox.closedMessages() },
];
