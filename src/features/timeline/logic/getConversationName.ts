import type { InboxConversation } from '@/features/inbox/state/types';
import type { Translator } from '@/i18n/Translator';
import { getNameString } from '@/model/names';

export function getConversationName(t: Translator, conversation?: Pick<InboxConversation, 'contact'>): string {
  const { contact } = conversation ?? {};
  if (!contact) return t.common.unknownName();
  return contact.displayName || getNameString(t, contact.firstName, contact.lastName, contact.email);
}
