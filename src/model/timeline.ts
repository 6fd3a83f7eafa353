import type { ConversationLabel, ConversationStatusValue, ConversationTypeValue, InboxReference } from './conversation';
import type { LabelOperations } from './labels';
import type { Person } from './people';
import type { TemplateButton } from './template';

export const DeliveryStatus = {
  FAILED: 'FAILED',
  FAILED_LOCAL: 'FAILED_LOCAL',
  SENT: 'SENT',
  DELIVERED: 'DELIVERED',
  READ: 'READ',
  LOADING: 'LOADING',
} as const;
export type DeliveryStatusValue = (typeof DeliveryStatus)[keyof typeof DeliveryStatus];

const ReadStatus = { Read: 'READ', Unread: 'UNREAD' } as const;
export type ReadStatusValue = (typeof ReadStatus)[keyof typeof ReadStatus];

/** Types of timeline entries, as the platform names them. `DIVIDER` exists only in the app. */
export const TimelineTypes = {
  message: 'MESSAGE',
  announcement: 'ANNOUNCEMENT',
  location: 'LOCATION',
  contact: 'CONTACT',
  note: 'NOTE',
  mail: 'MAIL',
  whatsappInteractive: 'MESSAGE_WHATS_APP_INTERACTIVE',
  whatsappQuickReply: 'MESSAGE_WHATS_APP_QUICK_REPLY',
  whatsAppList: 'MESSAGE_WHATS_APP_LIST',
  label_log: 'CONVERSATION_LABEL',
  status_log: 'CONVERSATION_STATUS',
  inbox_log: 'INBOX_UPDATE',
  user_log: 'USER_ASSIGNMENT',
  livechat_session_log: 'LIVE_CHAT_SESSION',
  DIVIDER: 'DIVIDER',
  snoozeCreated_log: 'SNOOZE_CREATED',
  snoozeDeletedByUser_log: 'SNOOZE_DELETED_BY_USER',
  snoozeDeletedByNewMessage_log: 'SNOOZE_DELETED_BY_NEW_MESSAGE',
  snoozeUpdated_log: 'SNOOZE_UPDATED',
  snoozeExpired_log: 'SNOOZE_EXPIRED',
} as const;

export type MessageAttachment = {
  id: string;
  fileId: string;
  messageId: string;
  fileName: string;
  contentType: string;
  absoluteFileUrl: string;
  fileUrl: string;
  thumbnailUrl?: string | null;
  blurhash?: string | null;
  transcriptionText?: string | null;
  storageType: string;
  sentAt: string;
  createdAt: string;
  sentBy?: MessageSender | null;
};

/** A message has at most one reaction from the company and one from the contact. */
export type MessageReaction = {
  actor: 'USER' | 'CONTACT';
  emoji: string;
  user?: Person | null;
};

export type MessageSender = {
  id: string;
  firstName: string;
  lastName: string;
  profilePictureUrl?: string | null;
  messageSource: string;
  workflowName?: string | null;
  campaignName?: string | null;
  senderName?: string | null;
};

type EntryBase<Type extends string> = { timelineType: Type; timestamp: string };

/** Members that messages of all channels and mails have. */
type SentEntry = {
  id: string;
  /** Live events can have `null` instead of an empty list. */
  attachments?: MessageAttachment[] | null;
  deliveryStatus: DeliveryStatusValue;
  readStatus: ReadStatusValue;
  messageSource: string;
  /** Missing if the customer sent the message. */
  sentBySource?: MessageSender | null;
  sentBy?: MessageSender | null;
};

export type TimelineMessage = EntryBase<
  | 'MESSAGE'
  | 'MESSAGE_WHATS_APP_QUICK_REPLY'
  | 'MESSAGE_WHATS_APP_INTERACTIVE'
  | 'MESSAGE_WHATS_APP_LIST'
  | 'MESSAGE_WHATS_APP_AD'
  | 'UNSUPPORTED_MESSAGE'
> &
  SentEntry & {
    payload: string;
    /** Live events can have `null` instead of an empty list. */
    reactions?: MessageReaction[] | null;
    repliedToMessage?: TimelineMessage | null;
    forwarded: boolean;
    conversationType: ConversationTypeValue;
    headerFormatType?: 'TEXT' | 'IMAGE' | 'VIDEO' | 'DOCUMENT' | null;
    headerPayload?: string | null;
    headerAttachment?: MessageAttachment | null;
    footer?: string | null;
    buttons?: TemplateButton[] | null;
    listButtonTitle?: string | null;
    sections?: { title: string; rows: { id: string; title: string; description: string }[] }[] | null;
    adTitle?: string | null;
    adDescription?: string | null;
    adSourceUrl?: string | null;
    adPreviewUrl?: string | null;
    adVideoUrl?: string | null;
    adMediaType?: 'VIDEO' | 'IMAGE' | null;
  };

export type TimelineMail = EntryBase<'MAIL'> &
  SentEntry & {
    subject: string;
    excerpt: string;
    text: string;
    /** The address of the mail's HTML text, or "". */
    htmlUrl: string;
  };

/** All users who have reacted with the same emoji. */
export type NoteReaction = { emojiUnicode: string; userIds?: string[]; users: Person[] };

export type TimelineNote = EntryBase<'NOTE'> & {
  noteId: string;
  conversationId: string;
  contactId: string;
  /** Plain text with mentions as "@Name". */
  content: string;
  writtenBy?: Person & { profilePictureUrl?: string | null };
  /** Live events can have `null` instead of an empty list. */
  reactions?: NoteReaction[] | null;
};

type ActivityOperation = (typeof LabelOperations)[keyof typeof LabelOperations];

/**
 * Changes of the conversation, such as of its status. The platform sends them without an id, and old ones without some
 * fields.
 */
export type ActivityLogEntry =
  | (EntryBase<'INBOX_UPDATE'> & {
      previousInbox?: InboxReference | null;
      newInbox?: InboxReference | null;
      updatedBy?: Person | null;
    })
  | (EntryBase<'CONVERSATION_STATUS'> & {
      statusFrom: ConversationStatusValue;
      statusTo: ConversationStatusValue;
      changedByUser?: Person | null;
    })
  | (EntryBase<'CONVERSATION_LABEL'> & {
      operation: ActivityOperation;
      labels?: ConversationLabel[] | null;
      assignedByUser?: Person | null;
    })
  | (EntryBase<'USER_ASSIGNMENT'> & {
      operation: ActivityOperation;
      assignedToUsers?: Person[] | null;
      assignedByUser?: Person | null;
    })
  | (EntryBase<'LIVE_CHAT_SESSION'> & { expiresAt: string })
  | (EntryBase<'SNOOZE_CREATED' | 'SNOOZE_UPDATED'> & { snoozedUntil: string; changedByUser?: Person | null })
  | (EntryBase<'SNOOZE_DELETED_BY_USER'> & { changedByUser?: Person | null })
  | EntryBase<'SNOOZE_DELETED_BY_NEW_MESSAGE' | 'SNOOZE_EXPIRED' | 'OPT_IN_OUT'>;

/** An entry of a conversation's timeline, as the platform returns it. */
export type TimelineObject = TimelineMessage | TimelineMail | TimelineNote | ActivityLogEntry;

export const isUnread = (entry: TimelineObject): entry is TimelineMessage | TimelineMail =>
  'readStatus' in entry && entry.readStatus === 'UNREAD';
