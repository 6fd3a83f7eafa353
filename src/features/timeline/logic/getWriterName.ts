import type { InboxConversation } from '@/features/inbox/state/types';
import type { Translator } from '@/i18n/Translator';
import { getConversationName } from './getConversationName';
import { getSender, getSenderVariant, type SentMessage } from './getSender';

/** Who wrote a quoted message; nobody where its record does not tell: quoted ones can come without their sender. */
export function getWriterName(message: SentMessage, t: Translator, contact: InboxConversation['contact']): string {
  if (getSenderVariant(message) !== 'inbound') return getSender(message, t).name;
  return contact && message.messageSource === 'INBOUND' ? getConversationName(t, { contact }) : '';
}
