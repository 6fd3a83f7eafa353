import type { Conversation, ConversationStatusValue, InboxReference, SnoozeReminder } from '@/model/conversation';
import type { AssignmentFilterValue, ReadStatusFilterValue, SortByFilterValue } from '@/model/filters';
import type { Page } from '@/model/page';

/**
 * A conversation with a customer, as the app stores it. Only `id` is always there: live events can bring a few fields
 * of a conversation that was never loaded.
 */
export type InboxConversation = Partial<Omit<Conversation, 'snoozeReminder'>> & {
  id: string;
  snoozeReminder?: Partial<SnoozeReminder> | null;
  /** Created on this phone; the platform does not know it yet. */
  temporary?: boolean;
  /** Its details are being loaded. */
  isLoading?: boolean;
  /** Its details could not be loaded. */
  isError?: boolean;
  /** The latest request for its details. The failure of an earlier one does not end `isLoading`. */
  lastLoad?: string;
};

/** How far the list of one status has been loaded. */
export type InboxHelper = {
  id: ConversationStatusValue;
  isLoading: boolean;
  isError: boolean;
  page: Page;
  /** The time of the last loaded row. Only for the sorting "NEWEST", and only while there are further pages. */
  end?: number;
  /** The ids of loads that began before the latest refresh. Their answers would bring back rows that have left since. */
  overtaken?: string[];
};

export type InboxFilters = {
  /** Empty, or one value. */
  assignmentStatus: AssignmentFilterValue[];
  /** Labels. */
  categories: { id: string; name: string }[];
  /** Ids of members to whom the conversation is assigned. */
  users: string[];
  conversationType: NonNullable<Conversation['type']>[];
  readStatus: ReadStatusFilterValue;
  status: ConversationStatusValue;
  highlighted: boolean;
  /** An empty id means all inboxes. */
  inbox: InboxReference;
  /** A status without an entry has the default sorting. */
  sortBy: Partial<Record<ConversationStatusValue, SortByFilterValue>>;
};
