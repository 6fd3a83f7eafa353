import type { Conversation, ConversationStatusValue, InboxReference, SnoozeReminder } from '@/model/conversation';
import type { AssignmentFilterValue, ReadStatusFilterValue, SortByFilterValue } from '@/model/filters';
import type { Page } from '@/model/page';

/**
 * A customer conversation as the app keeps it. Only `id` is certain: a link can open one that no list has loaded, and
 * live events bring parts of one.
 */
export type InboxConversation = Partial<Omit<Conversation, 'snoozeReminder'>> & {
  id: string;
  snoozeReminder?: Partial<SnoozeReminder> | null;
  /** Begun on this phone and not yet known to the platform. */
  temporary?: boolean;
  /** Its details are under way. */
  isLoading?: boolean;
  /** Its details could not be loaded. */
  isError?: boolean;
};

/** How far the list of one status has been loaded. */
export type InboxHelper = {
  id: ConversationStatusValue;
  isLoading: boolean;
  isError: boolean;
  page: Page & { max?: number };
  /** The time of the last row, as long as older ones are still to be loaded. */
  end?: number;
};

export type InboxFilters = {
  /** At most one; none filters nothing. */
  assignmentStatus: AssignmentFilterValue[];
  /** Labels. */
  categories: { id: string; name: string }[];
  /** Ids of members to whom the conversation is assigned. */
  users: string[];
  conversationType: NonNullable<Conversation['type']>[];
  readStatus: ReadStatusFilterValue;
  status: ConversationStatusValue;
  highlighted: boolean;
  /** An empty id stands for all inboxes. */
  inbox: InboxReference;
  /** A status without an entry has its default. */
  sortBy: Partial<Record<ConversationStatusValue, SortByFilterValue>>;
};
