import type { ConversationLastActivity } from '../../src/model/conversation';
import type { TimelineObject } from '../../src/model/timeline';

/** The latest entry that counts as an activity. Changes of status, labels or assignees do not. */
export function toLastActivity(timeline: readonly TimelineObject[]): ConversationLastActivity | undefined {
  const isActivity = (entry: TimelineObject) =>
    'readStatus' in entry || entry.timelineType === 'NOTE' || entry.timelineType === 'SNOOZE_EXPIRED';
  const last = timeline.findLast(isActivity);
  if (!last) return undefined;
  if (last.timelineType === 'NOTE')
    return { type: 'NOTE', createdAt: last.timestamp, text: last.content, writtenBy: last.writtenBy };
  const message = timeline.findLast((entry) => 'readStatus' in entry);
  const payload =
    (message && ('payload' in message ? message.payload : 'excerpt' in message ? message.excerpt : '')) || null;
  return last.timelineType === 'SNOOZE_EXPIRED'
    ? { type: 'SNOOZE_EXPIRED', snoozeExpiredAt: last.timestamp, payload }
    : { type: 'MESSAGE', sentAt: last.timestamp, payload };
}

/** All times are in UTC with milliseconds, so they can be compared as texts. */
export const getActivityTime = ({ type, sentAt, createdAt, snoozeExpiredAt }: ConversationLastActivity): string =>
  ({ MESSAGE: sentAt, NOTE: createdAt, SNOOZE_EXPIRED: snoozeExpiredAt })[type] ?? '';
