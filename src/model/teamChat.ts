import type { ConversationTypeValue } from './conversation';
import type { Person } from './people';
import type { MessageAttachment } from './timeline';

export type ChatType = 'DIRECT' | 'GROUP';

/** A user in the team chat. `displayName` is shown instead of first and last name if it is set. */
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

/** A summary of the thread of a message. */
export type ThreadReplies = {
  total: number;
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
  attachments?: MessageAttachment[];
  conversation: TeamchatSharedConversation;
};

export type TeamchatTimelineItem = {
  id: string;
  /** Also set for replies in threads. */
  chatId: string;
  type: 'MESSAGE' | 'INBOX_SHARED_MESSAGE' | 'INBOX_SHARED_CONVERSATION' | 'DELETED_THREAD_PARENT' | 'MEMBERS_CHANGED';
  createdAt: string;
  editedAt?: string | null;
  createdByUser?: TeamchatUser;
  isUnread: boolean;
  /** For shared messages and conversations: the note of the user who shared them. */
  text: string;
  attachments?: TeamchatAttachment[];
  reactions: TeamchatReaction[];
  /** An empty record also means that there are none. */
  replies?: ThreadReplies | null;
  message?: TeamchatSharedMessage | null;
  conversation?: TeamchatSharedConversation | null;
  /** For shared messages and conversations: "DELETED" if the original no longer exists. */
  status?: string | null;
  members?: Pick<Person, 'id' | 'firstName' | 'lastName'>[];
  action?: 'JOINED' | 'LEFT';
};

/** A direct chat, which is one between two users or of a user with themself, or a group. */
export type V2Chat = {
  id: string;
  type: ChatType;
  createdAt: string;
  name?: string | null;
  description?: string | null;
  visibilityStatus?: 'PUBLIC' | 'CLOSED';
  owner?: TeamchatUser;
  members: GroupMemberRef[];
  /** For direct chats: the other user, or the user themself. */
  participant?: TeamchatUser;
  status: 'OPEN' | 'ARCHIVED';
  notificationStatus: 'ENABLED' | 'MUTED';
  unreadMessageCount: number;
  /** Only for direct chats. An empty record also means that there is none. */
  lastMessage?: TeamchatTimelineItem | null;
  isDeleted: boolean;
  isArchived: boolean;
  /** Only in search results for groups. */
  isUserInMembers?: boolean;
  /** Only in search results for groups. */
  membersCount?: number;
};

export type TeamchatThread = {
  /** Its id is also the thread's id. */
  parentMessage: TeamchatTimelineItem;
  lastMessages?: TeamchatTimelineItem[];
  chat: { type: ChatType; name?: string | null };
  replyCounts?: number;
  newMessageCount: number;
};

export type TeamchatMessageRequest = {
  /** A chat, or the message whose thread gets the reply. */
  receiver: { chatId: string } | { messageId: string };
  payload:
    | { type: 'MESSAGE'; text: string; attachments: string[] }
    | { type: 'INBOX_SHARED_MESSAGE'; inboxMessageId: string; text?: string }
    | { type: 'INBOX_SHARED_CONVERSATION'; inboxConversationId: string; text?: string };
};

/** The number of unread messages in a direct chat, group or thread. */
export type UnreadChatEntry =
  | { type: 'DIRECT' | 'GROUP'; chatId: string; unreadMessageCount: number }
  | { type: 'THREAD'; threadId: string; unreadMessageCount: number };

/** A point in time, in one of the two forms that live events use. */
export type EventTime = string | { seconds: number; nanos: number };

/** A new or changed item of a chat. For replies, `parentId` is the thread's id. */
export type TimelineEvent<Time extends EventTime = string> = {
  item: Omit<TeamchatTimelineItem, 'createdAt'> & { createdAt: Time };
  parentId?: string | null;
  chat: { id: string; type: ChatType };
  /** Whether the signed-in user takes part in the thread. */
  isUserParticipant?: boolean;
};

export type TimelineDeleteEvent = { chatId: string; itemId: string; parentId?: string | null };

export type ReactionEvent = {
  chatId: string;
  /** The thread's id, if the reaction is to a reply. */
  parentId?: string | null;
  timelineItemId: string;
  operation: 'ADDED' | 'REMOVED';
  emojiUnicode: string;
  user: Omit<TeamchatUser, 'isDeleted'>;
};
