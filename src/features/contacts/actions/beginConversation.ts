import { navigate, replace } from '@/core/navigation/navigationService';
import type { ChatRouteParams } from '@/core/navigation/types';
import { store } from '@/core/store/store';
import { provideNewConversation } from '@/features/composer/actions/newConversation';
import { type Beginning, getNewPlace } from '@/features/composer/state/composer';
import { conversationBegun, write } from '@/features/composer/state/composers';
import { getChatParams } from '@/features/timeline/actions/chatRoute';

type Start = Omit<ChatRouteParams, 'conversationId'> & {
  /** For mails only. */
  subject?: string;
};

/**
 * Replaces the present screen by a new conversation, which exists only on this phone until its first message is sent. A
 * text that was begun earlier for the same customer and channel is still there.
 */
export function beginConversation({ contact, ...rest }: Beginning, { subject, ...params }: Start = {}) {
  const { id: contactId, firstName, lastName, displayName, email, profileImageUrl } = contact;
  // This is stored on the device, so it contains only those fields of the contact that the screen shows.
  const shown = { id: contactId, firstName, lastName, displayName, email, profileImageUrl };
  const beginning = { ...rest, contact: shown };
  const id = getNewPlace(beginning);
  store.dispatch(conversationBegun({ id, beginning }));
  if (subject !== undefined) store.dispatch(write({ id, subject }));
  provideNewConversation(id);
  const chat = { ...params, conversationId: id };
  // Return to the screen if it is open: of two, only one would get the real id after the first message.
  if (getChatParams(id)) navigate('Chat', chat);
  else replace('Chat', chat);
}
