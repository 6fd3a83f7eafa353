import type { InboxConversation } from '@/features/inbox/state/types';
import type { Translator } from '@/i18n/Translator';
import { getConversationName } from './getConversationName';
import { getSender, getSenderVariant, type SenderFields } from './getSender';

/** The author of a quoted message. '' if it is unknown: quoted messages can lack their sender. */
export function getWriterName(message: SenderFields, t: Translator, contact: InboxConversation['contact']): string {
  if (getSenderVariant(message) !== 'inbound') return getSender(message, t).name;
  return contact && message.messageSource === 'INBOUND' ? getConversationName(t, { contact }) : '';
}
