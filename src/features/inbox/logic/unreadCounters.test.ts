/*
 * Checks the drawer's counts on five conversations that differ in status, assignment and inbox,
 * with and without a known user.
 */
import type { UnreadConversation } from '@/model/conversation';
import { toDrawerCounters } from './unreadCounters';

const one = (more: Partial<UnreadConversation>): UnreadConversation => ({
  id: 'c',
  inboxId: 'hamburg',
  status: 'OPEN',
  unreadCount: 1,
  highlighted: false,
  assignedUserIds: [],
  ...more,
});

/**
 * For "hamburg" 3 + 2 = 5 messages count, as both nines belong to spam or trash. "leipzig" is
 * listed with 0, because its conversation is read.
 */
const list = [
  one({ unreadCount: 3, assignedUserIds: ['me', 'ada'] }),
  one({ unreadCount: 2, status: 'DONE', highlighted: true }),
  one({ unreadCount: 9, status: 'SPAM', assignedUserIds: ['me'] }),
  one({ unreadCount: 9, status: 'ARCHIVED', highlighted: true }),
  one({ unreadCount: 0, inboxId: 'leipzig', assignedUserIds: ['me'] }),
];

test('counts conversations for the views, and messages for the inboxes', () => {
  const counters = {
    unreadCount: 2,
    assignedCount: 1,
    notAssignedCount: 1,
    highlightedUnreadCount: 1,
    hashedCounters: { hamburg: 5, leipzig: 0 },
  };
  expect(toDrawerCounters(list, 'me')).toEqual(counters);
  // Without an id both assignment counts are 0, although one unread conversation has no members.
  expect(toDrawerCounters(list)).toEqual({ ...counters, assignedCount: 0, notAssignedCount: 0 });
});
