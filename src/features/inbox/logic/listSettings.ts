import { isShare } from '@/core/session/shareMode';
import { ConversationStatus, type ConversationStatusValue } from '@/model/conversation';

/** The list of the share extension takes every touch itself. */
export const IS_MULTIPLE_SELECTION_ENABLED = !isShare;

/** Reached from the drawer, not from a status tab. Their conversations can be neither highlighted nor selected. */
export const NOT_AVAILABLE_FOR_HIGHLIGHT: readonly ConversationStatusValue[] = [
  ConversationStatus.Spam,
  ConversationStatus.Trash,
];

/** How the list keeps its place when rows come in above. */
export const INBOX_VISIBLE_CONTENT_POSITION = { minIndexForVisible: 3, autoscrollToTopThreshold: 98 };

export const MAX_LABELS_TO_DISPLAY = 4;
export const MAX_CONTACT_LIST_LABELS_TO_DISPLAY = 4;
