import type { ConversationLastActivity, ConversationTypeValue, InboxReference } from './conversation';

export type ContactHandleType =
  'PHONE' | 'MAIL' | 'TELEGRAM' | 'INSTAGRAM' | 'FACEBOOK_MESSENGER' | 'GOOGLE_BUSINESS_MESSAGING';

/** A phone number, e-mail address or user name of a contact. Comments also call it the contact's address. */
export type ContactHandle = {
  id: string;
  contactId: string;
  type: ContactHandleType;
  /** "+" and digits. */
  phone?: string | null;
  email?: string | null;
  username?: string | null;
  hasConversation: boolean;
  primary: boolean;
};

export type ContactAttributeType =
  'BUILTIN' | 'TEXT' | 'NUMBER' | 'DATEONLY' | 'DATETIME' | 'SINGLE_SELECT' | 'MULTI_SELECT';

export type ContactAttributeValue = {
  attributeId: string;
  type: ContactAttributeType;
  /** Dates are ISO texts; selects contain the ids of their options. */
  value: string | number | string[];
};

export type ContactListReference = { id: string; name: string };

export type RecentConversation = {
  id: string;
  type: ConversationTypeValue;
  inbox?: InboxReference;
  lastActivity?: ConversationLastActivity;
  lastMessagePayload?: string | null;
  lastMessageActivity?: string | null;
};

export type Contact = {
  id: string;
  firstName?: string | null;
  lastName?: string | null;
  displayName?: string | null;
  email?: string | null;
  gender?: 'MALE' | 'FEMALE' | 'DIVERSE' | null;
  profileImageUrl?: string | null;
  handles: ContactHandle[];
  attributes: ContactAttributeValue[];
  lists: ContactListReference[];
  recentConversations: RecentConversation[];
};

export type ContactListSummary = ContactListReference & { amountContacts?: number };

/**
 * A field of the workspace's contacts. Besides the built-in ones a company defines its own, such as a customer number:
 * the app shows, edits and finds these without code for them.
 */
export type ContactAttribute = {
  id: string;
  name: string;
  type: ContactAttributeType;
  /** The options of a select. */
  options?: { id: string; value: string }[];
  origin?: { type: 'CUSTOM' | 'HUBSPOT' };
};

export type ContactAttributeDisplayPreference = {
  contactAttributeId: string;
  pinned: boolean;
  position: number;
};

/** One change of a contact, as the contact form sends it. */
export type ContactUpdatePatch = {
  id?: string;
  type: 'DEFAULT' | 'HANDLE' | 'ATTRIBUTE';
  data: Record<string, unknown>;
  placeholder?: string;
  initial?: unknown;
};

export type NewContactHandle = { type: 'PHONE' | 'MAIL'; phone?: string; email?: string; primary?: boolean };

export type NewContactRequest = {
  firstName: string;
  lastName: string;
  email?: string;
  /** Digits with the calling code. */
  phoneNumber?: string;
};

/** An entry of the phone's address book. */
export type UploadContact = {
  firstName: string;
  lastName: string;
  email?: string;
  /** "+" and digits. */
  phoneNumber?: string;
};

/**
 * A contact that was found by name, number or address, with the handles (phone
 * numbers, mail addresses) to which messages can be sent.
 */
export type ContactHandleSearchResult = {
  contact: { id: string; displayName: string };
  handles: { id: string; displayName: string; existingConversation: boolean; type: 'MAIL' | 'SMS' | 'WHATS_APP' }[];
};

/** An inbox with the channels that can reach a contact's handle. */
export type ReachableInbox = {
  id: string;
  name: string;
  userHasAccess: boolean;
  channels: { id: string; name: string; type: string; existingConversationId?: string | null }[];
};

/** A conversation as the list of a contact's conversations contains it. */
export type ContactConversation = {
  id: string;
  type: ConversationTypeValue;
  mailSubject?: string | null;
  inbox: InboxReference;
};
