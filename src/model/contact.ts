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
