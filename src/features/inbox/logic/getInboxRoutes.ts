import type { Translator } from '@/i18n/Translator';
import { ConversationStatus, type ConversationStatusValue } from '@/model/conversation';

export type InboxRoute = { key: ConversationStatusValue; title: string };

/** The status tabs, in order. Spam and trash have no tab; they are opened from the drawer. */
export const getInboxRoutes = (translator: Translator): InboxRoute[] => [
  { key: ConversationStatus.Open, title: translator.inbox.openedMessages() },
  { key: ConversationStatus.Snoozed, title: translator.inbox.snoozedMessages() },
  { key: ConversationStatus.Done, title: translator.inbox.closedMessages() },
];
