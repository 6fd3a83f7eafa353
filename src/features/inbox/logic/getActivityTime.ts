import type { ConversationLastActivity } from '@/model/conversation';
import type { InboxConversation } from '../state/types';

/** When the activity happened, as an ISO time. */
export function getActivityMoment({ type, createdAt, snoozeExpiredAt, sentAt }: ConversationLastActivity) {
  if (type === 'NOTE') return createdAt;
  // Kinds of activity that this version of the app does not know have `sentAt`.
  return type === 'SNOOZE_EXPIRED' ? snoozeExpiredAt : sentAt;
}

/** False for a conversation without activity. Before its first message it can also have one without a time. */
export const hasActivityTime = ({ lastActivity }: Pick<InboxConversation, 'lastActivity'>) =>
  !!lastActivity && !!getActivityMoment(lastActivity);

/** The time by which the inbox is sorted. Without an activity it is now; an activity without a time comes first. */
export function getActivityTime({ lastActivity }: Pick<InboxConversation, 'lastActivity'>): number {
  if (!lastActivity) return Date.now();
  const time = getActivityMoment(lastActivity);
  return time ? Date.parse(time) : Number.POSITIVE_INFINITY;
}
