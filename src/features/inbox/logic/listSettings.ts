import { isShare } from '@/core/session/shareMode';
import { ConversationStatus, type ConversationStatusValue } from '@/model/conversation';

/** Off in the share extension, where a press on a conversation chooses the one to share with. */
export const IS_MULTIPLE_SELECTION_ENABLED = !isShare;

/** Conversations with these statuses can be neither highlighted nor selected. */
export const NOT_AVAILABLE_FOR_HIGHLIGHT: readonly ConversationStatusValue[] = [
  ConversationStatus.Spam,
  ConversationStatus.Trash,
];

/** Keeps the visible rows in place when new ones arrive above them. */
export const INBOX_VISIBLE_CONTENT_POSITION = { minIndexForVisible: 3, autoscrollToTopThreshold: 98 };

export const MAX_LABELS_TO_DISPLAY = 4;
export const MAX_CONTACT_LIST_LABELS_TO_DISPLAY = 4;
