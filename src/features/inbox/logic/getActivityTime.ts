import type { InboxConversation } from '../state/types';

/** Orders the inbox. What claims an activity but tells no time stands before everything else. */
export function getActivityTime({ lastActivity }: InboxConversation): number {
  if (!lastActivity) return Date.now();
  const { type, createdAt, snoozeExpiredAt, sentAt } = lastActivity;
  const time = { NOTE: createdAt, SNOOZE_EXPIRED: snoozeExpiredAt, MESSAGE: sentAt }[type];
  return time ? Date.parse(time) : Number.POSITIVE_INFINITY;
}
