import { type GroupPosition, getGroupPosition } from './getGroupPosition';
import { getIdFromTimelineObject } from './getIdFromTimelineObject';
import type { DisplayList, TimelineRow } from './toDisplayList';

/** One row of the list: an entry, and what its neighbours make of it. */
export type ListRow = {
  key: string;
  entry: TimelineRow;
  position: GroupPosition;
  /** The mark of unread messages stands above it. */
  isFirstUnread: boolean;
  isNewestMail: boolean;
  isOldestMail: boolean;
};

const rowOf = new WeakMap<TimelineRow, ListRow>();

/** The row as it was, if nothing about it has changed: the list then leaves it alone. */
function keepRow(row: ListRow): ListRow {
  const before = rowOf.get(row.entry);
  const isSame = before && (Object.keys(row) as (keyof ListRow)[]).every((name) => before[name] === row[name]);
  if (isSame) return before;
  rowOf.set(row.entry, row);
  return row;
}

export const getRowKey = (entry: TimelineRow) =>
  entry.timelineType === 'DIVIDER' ? entry.id : getIdFromTimelineObject(entry);

/** `messages`: newest first. The rows: oldest first. */
export function toListRows({ messages, firstMailMessageId, lastMailMessageId }: DisplayList, firstUnreadId?: string) {
  let isNewerFirstUnread = false;
  const rows = messages.map((entry, index) => {
    const key = getRowKey(entry);
    const isFirstUnread = key === firstUnreadId;
    // The mark parts what would otherwise be one group.
    const older = isFirstUnread ? undefined : messages[index + 1];
    const newer = isNewerFirstUnread ? undefined : messages[index - 1];
    isNewerFirstUnread = isFirstUnread;
    return keepRow({
      key,
      entry,
      position: getGroupPosition(entry, older, newer),
      isFirstUnread,
      isNewestMail: key === firstMailMessageId,
      isOldestMail: key === lastMailMessageId,
    });
  });
  return rows.reverse();
}
