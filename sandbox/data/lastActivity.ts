import type { ConversationLastActivity } from '../../src/model/conversation';
import type { TimelineObject } from '../../src/model/timeline';
import { getEntries, getExcerpt, isMessage } from './messages';
import type { ConversationRecord, WorkspaceData } from './world';

/** The latest entry that counts as an activity. Changes of status, labels or assignees do not. */
export function toLastActivity(timeline: readonly TimelineObject[]): ConversationLastActivity | undefined {
  const last = timeline.findLast(
    (entry) => isMessage(entry) || entry.timelineType === 'NOTE' || entry.timelineType === 'SNOOZE_EXPIRED',
  );
  if (!last) return undefined;
  if (last.timelineType === 'NOTE')
    return { type: 'NOTE', createdAt: last.timestamp, text: last.content, writtenBy: last.writtenBy };
  const message = timeline.findLast(isMessage);
  const payload = (message && getExcerpt(message)) || null;
  return last.timelineType === 'SNOOZE_EXPIRED'
    ? { type: 'SNOOZE_EXPIRED', snoozeExpiredAt: last.timestamp, payload }
    : { type: 'MESSAGE', sentAt: last.timestamp, payload };
}

/** All times are in UTC with milliseconds, so they can be compared as texts. */
export const getActivityMoment = ({ type, sentAt, createdAt, snoozeExpiredAt }: ConversationLastActivity): string =>
  ({ MESSAGE: sentAt, NOTE: createdAt, SNOOZE_EXPIRED: snoozeExpiredAt })[type] ?? '';

/** Call this after an entry was added, changed or deleted. */
export function refreshLastActivity(workspace: WorkspaceData, record: ConversationRecord): void {
  const timeline = getEntries(workspace, record.id);
  record.lastActivity = toLastActivity(timeline) ?? {
    type: 'MESSAGE',
    sentAt: timeline[0]?.timestamp ?? getActivityMoment(record.lastActivity),
    payload: null,
  };
}
