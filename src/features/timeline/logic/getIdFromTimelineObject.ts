import dayjs from 'dayjs';
import type { ActivityLogEntry, TimelineObject } from '@/model/timeline';

const ACTIVITY_LOG_TYPES: ReadonlySet<string> = new Set([
  'INBOX_UPDATE',
  'OPT_IN_OUT',
  'USER_ASSIGNMENT',
  'CONVERSATION_LABEL',
  'CONVERSATION_STATUS',
  'LIVE_CHAT_SESSION',
  'SNOOZE_CREATED',
  'SNOOZE_DELETED_BY_USER',
  'SNOOZE_DELETED_BY_NEW_MESSAGE',
  'SNOOZE_UPDATED',
  'SNOOZE_EXPIRED',
] satisfies ActivityLogEntry['timelineType'][]);

export const isActivityLogEntry = (entry: { timelineType?: string }): entry is ActivityLogEntry =>
  ACTIVITY_LOG_TYPES.has(entry.timelineType ?? '');

// `null` and `undefined` must give the same key: live events have `null` where answers leave the field out.
const join = (...parts: (string | null | undefined)[]) => parts.map((part) => part ?? '-').join('_');

/**
 * Drops the milliseconds: for the same snooze they differ between the live event and a later load. A missing time stays
 * missing, because `dayjs` would take the present one, and the key would change every second.
 */
const toSeconds = (time?: string | null) => time && dayjs(time).format('YYYY-MM-DD HH:mm:ss');

/** The key of a change of the conversation. It has no id, so the key is made from its content. */
function getIdFromTimelineActivityLog(entry: ActivityLogEntry): string {
  const { timelineType, timestamp } = entry;
  switch (entry.timelineType) {
    case 'LIVE_CHAT_SESSION':
      return `live_chat_session_log_${join(timestamp, timelineType, entry.expiresAt)}`;
    case 'INBOX_UPDATE': {
      const { newInbox, previousInbox } = entry;
      return join(timestamp, timelineType, newInbox?.id, newInbox?.name, previousInbox?.id, previousInbox?.name);
    }
    case 'CONVERSATION_STATUS':
      return join(timestamp, entry.statusFrom, entry.statusTo, entry.changedByUser?.id);
    case 'CONVERSATION_LABEL': {
      const names = (entry.labels ?? []).map(({ name }) => `_${name}`).join('');
      return join(timestamp, entry.operation, names, entry.assignedByUser?.id);
    }
    case 'USER_ASSIGNMENT': {
      const ids = (entry.assignedToUsers ?? []).map(({ id }) => `_${id}`).join('');
      return `${join(timestamp, entry.operation, entry.assignedByUser?.id)}__${ids}`;
    }
    case 'SNOOZE_CREATED':
    case 'SNOOZE_UPDATED':
      return join(toSeconds(timestamp), toSeconds(entry.snoozedUntil), entry.changedByUser?.id, timelineType);
    case 'SNOOZE_DELETED_BY_USER':
      return join(toSeconds(timestamp), entry.changedByUser?.id, timelineType);
    case 'SNOOZE_DELETED_BY_NEW_MESSAGE':
    case 'SNOOZE_EXPIRED':
      return join(toSeconds(timestamp), timelineType);
    default:
      // Leaves out what is `null`, for the same reason as in `join`.
      return JSON.stringify(entry, (_, value) => value ?? undefined);
  }
}

/** The key of an entry, used in the store and in lists. */
export function getIdFromTimelineObject(entry: TimelineObject): string {
  if (isActivityLogEntry(entry)) return getIdFromTimelineActivityLog(entry);
  if (entry.timelineType === 'NOTE') return entry.noteId;
  // Changes of a kind that this version does not know have no id either, and only one entry without a key would be kept.
  return entry.id ?? join(entry.timestamp, entry.timelineType);
}
