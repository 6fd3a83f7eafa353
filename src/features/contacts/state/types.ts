import type { BatchedOperationValue } from '@/model/batchedOperation';
import type { ContactAttribute as AttributeDefinition, Contact } from '@/model/contact';

/** A contact as the app keeps it. Live events and conversations bring parts of one. */
export type CustomerContact = Partial<Contact> & { id: string };

/** A definition, with how the workspace wants it shown. */
export type ContactAttribute = Pick<AttributeDefinition, 'id'> &
  Partial<Omit<AttributeDefinition, 'id'>> & { pinned: boolean; position: number };

/** An attribute as a line to show or edit. A phone number or an e-mail address is a line of its own. */
export type ContactAttributeRow = Partial<ContactAttribute> & {
  id: string;
  value?: string;
  hasConversation?: boolean;
  handleId?: string;
};

/**
 * `name` is the list's, and `amountContacts` how many it has after the change, for what is shown until they load again.
 * The first contact is the one shown.
 */
export type ContactListUpdate = {
  id: string;
  name: string;
  amountContacts: number;
  contactIds: string[];
  operation: BatchedOperationValue;
};
