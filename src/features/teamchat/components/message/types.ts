import type {
  TeamchatSharedConversation,
  TeamchatSharedMessage,
  TeamchatTimelineItem,
  TeamchatUser,
} from '@/model/teamChat';

type ItemFields = Pick<TeamchatTimelineItem, 'id' | 'chatId' | 'createdAt'> &
  Partial<Pick<TeamchatTimelineItem, 'editedAt' | 'text' | 'attachments' | 'reactions' | 'replies'>>;

/** A message, with data from the list that shows it. */
export type V2TeamchatProps = ItemFields & {
  createdByUser?: TeamchatUser | null;
  /** "headless": the message before it is from the same author, so picture and name are not repeated. */
  variant?: 'full' | 'headless';
  /** True if the list was opened to show this message. */
  isSearchedMessage?: boolean;
  /** True while the message is visible. */
  isVisible?: boolean;
  sharedMessage?: TeamchatSharedMessage | null;
  sharedConversation?: TeamchatSharedConversation | null;
  /** True for the first message of a thread. */
  isThreadParent?: boolean;
  /** True for a reply in the thread `threadId`. */
  isThreadMessage?: boolean;
  threadId?: string;
  /**
   * False in the list of threads, where files get two columns instead of three. It does not decide what is marked as read:
   * `useReadStatusUpdate` does.
   */
  withReadStatusUpdates?: boolean;
};
