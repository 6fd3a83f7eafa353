import { replace } from '@/core/navigation/navigationService';
import type { ChatRouteParams } from '@/core/navigation/types';
import { store } from '@/core/store/store';
import { provideNewConversation } from '@/features/composer/actions/newConversation';
import { type Beginning, begun, getNewPlace, write } from '@/features/composer/state/composers';

type Start = Omit<ChatRouteParams, 'conversationId'> & {
  /** Of a mail. */
  subject?: string;
};

/**
 * Opens a conversation that exists only on this phone until its first message is sent, in place of the present screen.
 * Whoever has begun to write to the same customer on the same channel goes on there.
 */
export function beginConversation({ contact, ...rest }: Beginning, { subject, ...params }: Start = {}) {
  const { id: contactId, firstName, lastName, displayName, email, profileImageUrl } = contact;
  // It is kept on the device: no more of the contact than the screen shows.
  const shown = { id: contactId, firstName, lastName, displayName, email, profileImageUrl };
  const beginning = { ...rest, contact: shown };
  const id = getNewPlace(beginning);
  store.dispatch(begun({ id, beginning }));
  if (subject !== undefined) store.dispatch(write({ id, subject }));
  provideNewConversation(id);
  replace('Chat', { ...params, conversationId: id });
}
