import type { ConversationLastActivity } from '@/model/conversation';
import type { InboxConversation } from '../state/types';

function getTime({ type, createdAt, snoozeExpiredAt, sentAt }: ConversationLastActivity) {
  if (type === 'NOTE') return createdAt;
  // Kinds that are new to the app tell when they were sent.
  return type === 'SNOOZE_EXPIRED' ? snoozeExpiredAt : sentAt;
}

/** Orders the inbox. What claims an activity but tells no time stands before everything else. */
export function getActivityTime({ lastActivity }: InboxConversation): number {
  if (!lastActivity) return Date.now();
  const time = getTime(lastActivity);
  return time ? Date.parse(time) : Number.POSITIVE_INFINITY;
}
