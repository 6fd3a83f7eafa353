import type { ConversationStatusValue } from '@/model/conversation';

/** Conversations with these statuses can be neither highlighted nor selected. */
export const NOT_AVAILABLE_FOR_HIGHLIGHT: readonly ConversationStatusValue[] = ['SPAM', 'ARCHIVED'];

export const MAX_LABELS_TO_DISPLAY = 4;
