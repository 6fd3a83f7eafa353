import type { Contact } from '@/model/contact';
import type { Conversation } from '@/model/conversation';
import type { RootState } from '../store';

type KnownConversation = Partial<Pick<Conversation, 'inboxId' | 'inbox'>>;
type KnownContact = Pick<Contact, 'id'> & Partial<Pick<Contact, 'firstName' | 'lastName' | 'displayName'>>;

/** What the team's selectors ask of slices on a higher floor. `app/` puts the selectors of inbox and contacts in here. */
export const lookups = {
  getConversation: (_state: RootState, _id: string): KnownConversation | undefined => undefined,
  getContact: (_state: RootState, _id: string): KnownContact | undefined => undefined,
};
