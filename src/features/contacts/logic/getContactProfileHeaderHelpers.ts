import type { InboxConversation } from '@/features/inbox/state/types';
import { getConversationName } from '@/features/timeline/logic/getConversationName';
import type { Translator } from '@/i18n/Translator';
import { getInitials, getInitialsOfName, getNameString } from '@/model/names';
import type { CustomerContact } from '../state/types';

/** The name and initials at the top of the profile. If the contact has no name, that of the conversation is used. */
export function getContactProfileHeaderHelpers(
  t: Translator,
  contact?: Partial<CustomerContact>,
  conversation?: Pick<InboxConversation, 'contact'>,
) {
  const { displayName, firstName, lastName } = contact ?? {};
  const conversationName = getConversationName(t, conversation);
  if (displayName) return { name: displayName, initials: getInitialsOfName(displayName) };
  return {
    name: getNameString(t, firstName, lastName, conversationName),
    initials: getInitials(firstName, lastName) || getInitials(conversationName),
  };
}
