import type { TimelineObject } from '@/model/timeline';
import { getIdFromTimelineObject, isActivityLogEntry } from './getIdFromTimelineObject';

/** Stands above the entries of its day. */
export type DayDivider = { timelineType: 'DIVIDER'; timestamp: string; id: string; variant: 'default' };
export type TimelineRow = TimelineObject | DayDivider;

export type DisplayList = {
  /** Newest first, a divider after the oldest entry of each day. */
  messages: TimelineRow[];
  /** Ids of unread entries, newest first. */
  unread: string[];
  /** The newest mail, "" for none. */
  firstMailMessageId: string;
  /** The oldest loaded entry if it is a mail, else "". */
  lastMailMessageId: string;
};

/** The day in the device's time zone. Thousands of entries are compared at once: a date library would be felt. */
export function getDay(timestamp: string) {
  const date = new Date(timestamp);
  return date.getFullYear() * 400 + date.getMonth() * 32 + date.getDate();
}

const toDivider = (entry: TimelineObject): DayDivider => ({
  timelineType: 'DIVIDER',
  timestamp: entry.timestamp,
  // Spelled so from the beginning; rows are found by it.
  id: `${getIdFromTimelineObject(entry)}_timestmap`,
  variant: 'default',
});

/** `entries`: newest first. */
export function toDisplayList(entries: readonly TimelineObject[]): DisplayList {
  const messages: TimelineRow[] = [];
  const unread: string[] = [];
  let firstMailMessageId = '';
  let day = entries[0] && getDay(entries[0].timestamp);

  entries.forEach((entry, index) => {
    if (entry.timelineType === 'MAIL') firstMailMessageId ||= entry.id;
    if (!isActivityLogEntry(entry) && 'readStatus' in entry && entry.readStatus === 'UNREAD') unread.push(entry.id);
    messages.push(entry);

    const older = entries[index + 1];
    const olderDay = older && getDay(older.timestamp);
    if (olderDay !== day) messages.push(toDivider(entry));
    day = olderDay;
  });

  const oldest = entries.at(-1);
  return { messages, unread, firstMailMessageId, lastMailMessageId: oldest?.timelineType === 'MAIL' ? oldest.id : '' };
}
