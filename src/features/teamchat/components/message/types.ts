import type {
  TeamchatSharedConversation,
  TeamchatSharedMessage,
  TeamchatTimelineItem,
  TeamchatUser,
} from '@/model/teamChat';

type ItemFields = Pick<TeamchatTimelineItem, 'id' | 'chatId' | 'createdAt'> &
  Partial<Pick<TeamchatTimelineItem, 'editedAt' | 'text' | 'attachments' | 'reactions' | 'replies' | 'isUnread'>>;

/** One message with what its list knows of it. */
export type V2TeamchatProps = ItemFields & {
  createdByUser?: TeamchatUser | null;
  /** "headless" follows a message of the same author: it repeats neither picture nor name. */
  variant?: 'full' | 'headless';
  /** The chat or the thread was opened at this message. */
  isSearchedMessage?: boolean;
  /** In the part of the list that shows now. */
  isVisible?: boolean;
  sharedMessage?: TeamchatSharedMessage | null;
  sharedConversation?: TeamchatSharedConversation | null;
  /** Heads its own thread. */
  isThreadParent?: boolean;
  /** A reply, in the thread `threadId`. */
  isThreadMessage?: boolean;
  threadId?: string;
  /** Not in the list of threads, which marks nothing as read and has less room for files. */
  withReadStatusUpdates?: boolean;
};
