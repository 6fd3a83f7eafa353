/*
 * Turns the filters into a test for single conversations. What depends only on the filters and the
 * user is prepared once, and the returned function then rejects at the first condition that fails.
 * Status and sort order are not looked at, so callers must handle them separately.
 */
import type { SignedInUser } from '@/core/store/account/account';
import type { InboxConversation, InboxFilters } from '../state/types';

/** Applies the platform's filters on the phone too, to conversations that are loaded already or change live. */
export function toFilterTest(filters: InboxFilters, user?: Pick<SignedInUser, 'id' | 'role'>) {
  const { inbox, highlighted, readStatus, assignmentStatus } = filters;
  // Only the first entry counts. An empty list gives `undefined`, which restricts nothing.
  const [assignment] = assignmentStatus;
  const labels = new Set(filters.categories.map(({ id }) => id));
  const members = new Set(filters.users);
  const types = new Set(filters.conversationType);
  // Members with the role "USER" see only the conversations that are assigned to them.
  const ownOnly = assignment === 'OWN' || user?.role === 'USER';

  return (one: InboxConversation): boolean => {
    const { lastActivity, assignedUsers = [], unreadCount = 0 } = one;
    if (!lastActivity) return false;
    if (lastActivity.type === 'NOTE' && !lastActivity.createdAt) return false;
    if (lastActivity.type === 'MESSAGE' && !lastActivity.sentAt) return false;
    if (inbox.id && one.inbox?.id !== inbox.id) return false;
    if (highlighted && !one.highlighted) return false;
    if (types.size > 0 && !(one.type && types.has(one.type))) return false;
    // Until the user is known there is no id to match, so "OWN" lets nothing through.
    if (ownOnly && !assignedUsers.some(({ id }) => id === user?.id)) return false;
    // For a user with the role "USER" this leaves nothing: the line above demands an assignment,
    // this one demands none.
    if (assignment === 'UNASSIGNED' && assignedUsers.length > 0) return false;
    // One matching label is enough.
    if (labels.size > 0 && !one.labels?.some(({ id }) => labels.has(id))) return false;
    if (readStatus === 'READ' && unreadCount > 0) return false;
    if (readStatus === 'UNREAD' && unreadCount === 0) return false;
    return members.size === 0 || assignedUsers.some(({ id }) => members.has(id));
  };
}
