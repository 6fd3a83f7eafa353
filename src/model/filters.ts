import type { ConversationStatusValue, ConversationTypeValue, InboxReference } from './conversation';

/** Whose conversations a list shows. */
const AssignmentFilter = { all: 'ALL', own: 'OWN', unassigned: 'UNASSIGNED' } as const;
export type AssignmentFilterValue = (typeof AssignmentFilter)[keyof typeof AssignmentFilter];

export const SortByFilter = {
  newest: 'NEWEST',
  oldest: 'OLDEST',
  longestWaiting: 'LONGEST_WAITING',
  snoozed: 'SNOOZED_UNTIL',
  snoozedDesc: 'SNOOZED_UNTIL_DESC',
} as const;
export type SortByFilterValue = (typeof SortByFilter)[keyof typeof SortByFilter];

export const ReadStatusFilter = { read: 'READ', unread: 'UNREAD', all: 'ALL' } as const;
export type ReadStatusFilterValue = (typeof ReadStatusFilter)[keyof typeof ReadStatusFilter];

/** The filters of a list of conversations. */
export type FlatFilters = {
  status?: ConversationStatusValue;
  assignmentStatus?: AssignmentFilterValue[];
  /** Member ids. */
  users?: string[];
  /** An empty id means all inboxes. */
  inbox?: InboxReference;
  /** Label ids. */
  categories?: string[];
  highlighted?: boolean;
  readStatus?: ReadStatusFilterValue;
  conversationType?: ConversationTypeValue[];
  sortBy?: SortByFilterValue;
};
