import type { InboxConversation } from '@/features/inbox/state/types';
import type { Translator } from '@/i18n/Translator';
import { isEmailAddress } from '@/model/isEmailAddress';
import { getNameString } from '@/model/names';

/** The name of the customer. */
export function getConversationName(t: Translator, conversation?: Pick<InboxConversation, 'contact'>): string {
  const { contact } = conversation ?? {};
  if (!contact) return t.common.unknownName();
  return contact.displayName || getNameString(t, contact.firstName, contact.lastName, contact.email);
}

/** The line below the name: the customer's address in a mail conversation. '' if the name is an address already. */
export function getConversationDescription(t: Translator, conversation?: InboxConversation): string {
  if (conversation?.type !== 'MAIL' || isEmailAddress(getConversationName(t, conversation))) return '';
  return conversation.contact?.email ?? '';
}
