import type { Contact } from '@/model/contact';
import type { Conversation } from '@/model/conversation';
import type { RootState } from '../store';

type KnownConversation = Partial<Pick<Conversation, 'inboxId' | 'inbox'>>;
type KnownContact = Pick<Contact, 'id'> & Partial<Pick<Contact, 'firstName' | 'lastName' | 'displayName'>>;

/** Selectors of the inbox and contacts features, which `core/` may not import. `app/` sets them at the start. */
export const lookups = {
  getConversation: (_state: RootState, _id: string): KnownConversation | undefined => undefined,
  getContact: (_state: RootState, _id: string): KnownContact | undefined => undefined,
};
