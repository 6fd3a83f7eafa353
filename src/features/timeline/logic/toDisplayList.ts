import { isUnread, type TimelineObject } from '@/model/timeline';
import { getIdFromTimelineObject, isActivityLogEntry } from './getIdFromTimelineObject';

/** The date above the entries of a day. */
type DayDivider = { timelineType: 'DIVIDER'; timestamp: string; id: string };
export type TimelineRow = TimelineObject | DayDivider;

export type DisplayList = {
  /** Newest first, a divider after the oldest entry of each day. */
  messages: TimelineRow[];
  /** Ids of unread entries, newest first. */
  unread: string[];
  /** The id of the newest mail; '' if there is none. */
  firstMailMessageId: string;
  /** The id of the oldest loaded entry if that is a mail; otherwise ''. */
  lastMailMessageId: string;
};

/** The day in the time zone of the device. Not with a date library, which is too slow for thousands of entries. */
export function getDay(timestamp: string) {
  const date = new Date(timestamp);
  return date.getFullYear() * 400 + date.getMonth() * 32 + date.getDate();
}

const toDivider = (entry: TimelineObject): DayDivider => ({
  timelineType: 'DIVIDER',
  timestamp: entry.timestamp,
  id: `${getIdFromTimelineObject(entry)}_day`,
});

/** Adds date dividers, and finds unread entries and mails. `entries` are newest first. */
export function toDisplayList(entries: readonly TimelineObject[]): DisplayList {
  const messages: TimelineRow[] = [];
  const unread: string[] = [];
  let firstMailMessageId = '';
  let day = entries[0] && getDay(entries[0].timestamp);

  entries.forEach((entry, index) => {
    if (entry.timelineType === 'MAIL') firstMailMessageId ||= entry.id;
    if (!isActivityLogEntry(entry) && isUnread(entry)) unread.push(entry.id);
    messages.push(entry);

    const older = entries[index + 1];
    const olderDay = older && getDay(older.timestamp);
    if (olderDay !== day) messages.push(toDivider(entry));
    day = olderDay;
  });

  const oldest = entries.at(-1);
  return { messages, unread, firstMailMessageId, lastMailMessageId: oldest?.timelineType === 'MAIL' ? oldest.id : '' };
}
