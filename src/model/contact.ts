import type { ConversationLastActivity, ConversationTypeValue, InboxReference } from './conversation';

export type ContactHandleType =
  'PHONE' | 'MAIL' | 'TELEGRAM' | 'INSTAGRAM' | 'FACEBOOK_MESSENGER' | 'GOOGLE_BUSINESS_MESSAGING';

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
  /** Dates as ISO text, selects as option ids. */
  value: string | number | string[];
};

export type ContactListReference = { id: string; name: string };

export type RecentConversation = {
  id: string;
  type: ConversationTypeValue;
  inbox: InboxReference;
  lastActivity: ConversationLastActivity;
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

/** A definition of an attribute that the workspace's contacts may have. */
export type ContactAttribute = {
  id: string;
  name: string;
  type: ContactAttributeType;
  /** The choices of selects. */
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

/** A contact found by name, number or address, with the handles it can be written on. */
export type FoundContactHandle = {
  contact: { id: string; displayName: string };
  handles: { id: string; displayName: string; existingConversation: boolean; type: 'MAIL' | 'SMS' | 'WHATS_APP' }[];
};

/** An inbox with the channels that fit a contact's handle. */
export type EntryPoint = {
  id: string;
  name: string;
  userHasAccess: boolean;
  channels: { id: string; name: string; type: string; existingConversationId?: string | null }[];
};

/** An existing conversation of a contact, as the contact's own list tells it. */
export type ContactConversation = {
  id: string;
  type: ConversationTypeValue;
  mailSubject?: string | null;
  inbox: InboxReference;
};
