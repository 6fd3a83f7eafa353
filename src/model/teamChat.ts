import type { ConversationTypeValue } from './conversation';
import type { Person } from './people';
import type { MessageAttachment } from './timeline';

export type ChatType = 'DIRECT' | 'GROUP';

/** A person as team chats name one. `displayName` is shown in place of the names. */
export type TeamchatUser = Person & { displayName?: string | null; isDeleted: boolean };

export type GroupMemberRef = { id: string; globalId: string; isDeleted: boolean };

export type TeamchatAttachment = {
  id: string;
  fileName: string;
  contentType: string;
  fileUrl: string;
  thumbnailUrl?: string | null;
  blurhash?: string | null;
  createdAt?: string;
  createdByUser?: TeamchatUser;
};

export type TeamchatReaction = { emojiUnicode: string; user: TeamchatUser };

/** The thread that hangs on a message. */
export type ThreadReplies = {
  total: number;
  unread: number;
  latestReply: string | null;
  participants: TeamchatUser[];
};

export type TeamchatSharedConversation = {
  id: string;
  type: ConversationTypeValue;
  contact: { displayName?: string | null; firstName?: string | null; lastName?: string | null };
};

export type TeamchatSharedMessage = {
  id: string;
  payload: string;
  sentAt: string;
  attachments: MessageAttachment[];
  conversation: TeamchatSharedConversation;
};

export type TeamchatTimelineItem = {
  id: string;
  /** A reply names its chat here too. */
  chatId: string;
  type: 'MESSAGE' | 'INBOX_SHARED_MESSAGE' | 'INBOX_SHARED_CONVERSATION' | 'DELETED_THREAD_PARENT' | 'MEMBERS_CHANGED';
  createdAt: string;
  editedAt?: string | null;
  createdByUser: TeamchatUser;
  isUnread: boolean;
  /** On shared kinds the sharer's note. */
  text: string;
  attachments: TeamchatAttachment[];
  reactions: TeamchatReaction[];
  replies?: ThreadReplies | null;
  message?: TeamchatSharedMessage | null;
  conversation?: TeamchatSharedConversation | null;
  /** Shared kinds: "DELETED" when the shared record is gone. */
  status?: string | null;
  members?: Pick<Person, 'id' | 'firstName' | 'lastName'>[];
  action?: 'JOINED' | 'LEFT';
};

/** A direct, that is a chat of two people or of one with themself, or a group. */
export type V2Chat = {
  id: string;
  type: ChatType;
  createdAt: string;
  name?: string | null;
  description?: string | null;
  visibilityStatus?: 'PUBLIC' | 'CLOSED';
  owner?: TeamchatUser;
  members: GroupMemberRef[];
  /** Of a direct: the other person, or oneself. */
  participant?: TeamchatUser;
  status: 'OPEN' | 'ARCHIVED';
  notificationStatus: 'ENABLED' | 'MUTED';
  unreadMessageCount: number;
  /** Only of directs. */
  lastMessage?: TeamchatTimelineItem | null;
  isDeleted: boolean;
  isArchived: boolean;
  /** Only in found groups. */
  isUserInMembers?: boolean;
  /** Only in found groups. */
  membersCount?: number;
};

export type TeamchatThread = {
  /** Its id is the thread's id. */
  parentMessage: TeamchatTimelineItem;
  lastMessages: TeamchatTimelineItem[];
  chat: { type: ChatType; name?: string | null };
  replyCounts: number;
  newMessageCount: number;
};

export type TeamchatMessageRequest = {
  /** A chat, or the message in whose thread to reply. */
  receiver: { chatId: string } | { messageId: string };
  payload:
    | { type: 'MESSAGE'; text: string; attachments: string[] }
    | { type: 'INBOX_SHARED_MESSAGE'; inboxMessageId: string; text?: string }
    | { type: 'INBOX_SHARED_CONVERSATION'; inboxConversationId: string; text?: string };
};

/** The unread count of one direct, group or thread. */
export type UnreadChatEntry =
  | { type: 'DIRECT' | 'GROUP'; chatId: string; unreadMessageCount: number }
  | { type: 'THREAD'; threadId: string; unreadMessageCount: number };

/** Live events write a time in either form. */
export type EventTime = string | { seconds: number; nanos: number };

/** A new or changed item of a chat, or a reply when `parentId` names its thread. */
export type TimelineEvent<Time extends EventTime = string> = {
  item: Omit<TeamchatTimelineItem, 'createdAt'> & { createdAt: Time };
  parentId?: string | null;
  chat: { id: string; type: ChatType };
  /** The receiver takes part in the reply's thread. */
  isUserParticipant?: boolean;
};

export type TimelineDeleteEvent = { chatId: string; itemId: string; parentId?: string | null };

export type ReactionEvent = {
  chatId: string;
  /** The thread, when a reply was reacted to. */
  parentId?: string | null;
  timelineItemId: string;
  operation: 'ADDED' | 'REMOVED';
  emojiUnicode: string;
  user: Omit<TeamchatUser, 'isDeleted'>;
};
