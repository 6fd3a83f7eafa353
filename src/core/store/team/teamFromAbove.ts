import type { Contact } from '@/model/contact';
import type { Conversation } from '@/model/conversation';
import type { RootState } from '../store';

/** What the selectors of the team ask the inbox and the contacts, whose slices stand above. `app/` fills them in. */
export const teamFromAbove: {
  getConversation: (state: RootState, id: string) => Partial<Pick<Conversation, 'inboxId' | 'inbox'>> | undefined;
  getContact: (
    state: RootState,
    id: string,
  ) => (Pick<Contact, 'id'> & Partial<Pick<Contact, 'firstName' | 'lastName' | 'displayName'>>) | undefined;
} = {
  getConversation: () => undefined,
  getContact: () => undefined,
};
