import type { BatchedOperationValue } from './batchedOperation';
import type { Contact } from './contact';
import type { CustomerChannel } from './MESSAGE_CHANNEL_LIST';
import type { Person } from './people';

/** The code writes these values as plain texts, since the type checker knows them. "ARCHIVED" is the trash. */
export const ConversationStatus = {
  Done: 'DONE',
  Snoozed: 'SNOOZED',
  Open: 'OPEN',
  Trash: 'ARCHIVED',
  Spam: 'SPAM',
} as const;
export type ConversationStatusValue = (typeof ConversationStatus)[keyof typeof ConversationStatus];

/**
 * The channels of customer conversations, and (in lower case) the kinds of team chats. A new channel also needs a place
 * in `MESSAGE_CHANNEL_LIST`.
 */
export const ConversationType = {
  Mail: 'MAIL',
  Sms: 'SMS',
  WhatsApp: 'WHATS_APP',
  FacebookMessenger: 'FACEBOOK_MESSENGER',
  GoogleBusiness: 'GOOGLE_BUSINESS_MESSAGING',
  Telegram: 'TELEGRAM',
  Instagram: 'INSTAGRAM',
  Other: 'OTHER',
  Attachment: 'ATTACHMENT',
  TeamChatDirect: 'direct',
  TeamChatGroup: 'group',
  TeamChatUnknown: 'TC_UNKNOWN',
  LiveChat: 'LIVE_CHAT',
} as const;
export type ConversationTypeValue = (typeof ConversationType)[keyof typeof ConversationType];

/** The names of channel types. From "Facebook Messenger" on, the key is a name and the value a type or another name. */
export const ConversationTypesMap: Readonly<Record<string, string>> = {
  GOOGLE_BUSINESS_MESSAGING: 'Google',
  WHATS_APP: 'WhatsApp',
  SMS: 'SMS',
  MAIL: 'Email',
  TELEGRAM: 'Telegram',
  INSTAGRAM: 'Instagram',
  FACEBOOK_MESSENGER: 'Facebook',
  'Facebook Messenger': 'FACEBOOK_MESSENGER',
  'Google Business Chat': 'GOOGLE_BUSINESS_MESSAGING',
  'Instagram Messenger': 'INSTAGRAM',
  'E-Mail': 'E-MAIL',
  Email: 'E-MAIL',
  'WhatsApp Business': 'WHATS_APP',
  Telegram: 'TELEGRAM',
  Livechat: 'Livechat',
  LiveChat: 'Livechat',
  'Live Chat': 'Livechat',
} satisfies Record<Exclude<CustomerChannel, 'LIVE_CHAT'>, string> & Record<string, string>;

export type InboxReference = { id: string; name: string };

export type WorkspaceInbox = InboxReference & {
  accessAllowed: boolean;
  /** If false, the inbox's counter is muted. */
  notificationsEnabled: boolean;
};

export type ConversationLabel = {
  id: string;
  name: string;
  /** "#RRGGBB" */
  color: string;
};

/**
 * The latest event of a conversation. The time that belongs to `type` determines the
 * conversation's position in the list and its preview.
 */
export type ConversationLastActivity = {
  type: 'MESSAGE' | 'NOTE' | 'SNOOZE_EXPIRED';
  sentAt?: string;
  createdAt?: string;
  snoozeExpiredAt?: string;
  payload?: string | null;
  text?: string;
  writtenBy?: Person;
};

export type SnoozeReminder = {
  id: string;
  status: 'ACTIVE' | 'CANCELED' | 'DONE';
  snoozeReminderAt: string;
};

export type MessageChannel = {
  id: string;
  name: string;
  inboxId: string;
  type: ConversationTypeValue;
  /** Only "WHATS_APP_CLOUD_DIRECT" supports replies and reactions. */
  channelConfigurationType: string;
  displayPhoneNumber?: string | null;
  phoneNumber?: string | null;
  mobileNumber?: string | null;
  redirectNumber?: string | null;
  username?: string | null;
  email?: string | null;
  internalMailAddress?: string | null;
};

/** A customer conversation, as the platform returns it. */
export type Conversation = {
  id: string;
  type: ConversationTypeValue;
  status: ConversationStatusValue;
  inbox: InboxReference;
  inboxId: string;
  contact: Partial<Contact> & { id: string };
  assignedUsers: Person[];
  labels: ConversationLabel[];
  unreadCount: number;
  highlighted: boolean;
  lastActivity: ConversationLastActivity;
  snoozedUntil?: string | null;
  snoozeReminder?: SnoozeReminder | null;
  /** The time until which the company may answer freely. */
  openUntil?: string | null;
  messageChannelConfiguration: Partial<MessageChannel> & { id: string };
  contactHandleId: string;
  email?: string | null;
  /** True for mail conversations that can no longer be answered. */
  isNylasV2?: boolean;
};

export type UnreadConversation = {
  id: string;
  inboxId: string;
  status: ConversationStatusValue;
  highlighted: boolean;
  unreadCount: number;
  assignedUserIds: string[];
};

/** A label, or a folder of labels. */
export type ConversationLabelNode = ConversationLabel & {
  type: 'LABEL' | 'FOLDER';
  parentId?: string | null;
};

export type BatchedConversations = { conversationsIds: string[] };

/** Adds or removes an assignee of several conversations. */
export type AssignStatusOperation = BatchedConversations & { userId: string; operation: BatchedOperationValue };
export type LabelOperation = BatchedConversations & { labelId: string; operation: BatchedOperationValue };
