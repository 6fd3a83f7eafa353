export const AssignmentFilter = { all: 'ALL', own: 'OWN', unassigned: 'UNASSIGNED' } as const;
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
