import type { BatchedOperationValue } from '@/model/batchedOperation';
import type { ContactAttribute as AttributeDefinition, Contact } from '@/model/contact';
import type { Communication } from '../logic/communication';

/** A contact as the app stores it. Live events and conversations bring only some of its fields. */
export type CustomerContact = Partial<Contact> & { id: string };

/** The values of the form for a new contact. */
export type NewContactFormValues = { communication: Communication; firstName: string; lastName: string };

/** The definition of an attribute, with its display settings. */
export type ContactAttribute = Pick<AttributeDefinition, 'id'> &
  Partial<Omit<AttributeDefinition, 'id'>> & { pinned: boolean; position: number };

/** An attribute as a row to show or edit. Each phone number and e-mail address has its own row. */
export type ContactAttributeRow = Partial<ContactAttribute> & {
  id: string;
  value?: string;
  hasConversation?: boolean;
  handleId?: string;
};

/**
 * Adds contacts to a list or removes them. `name` is that of the list. `amountContacts` is its number of contacts after
 * the change, shown until the list loads again.
 */
export type ContactListUpdate = {
  id: string;
  name: string;
  amountContacts: number;
  contactIds: string[];
  operation: BatchedOperationValue;
};

/** The value of a field of the form that edits a contact. */
export type FormValue = string | string[] | undefined;

/** The values that the user has changed in that form, by field id. */
export type Edits = Readonly<Record<string, FormValue>>;
