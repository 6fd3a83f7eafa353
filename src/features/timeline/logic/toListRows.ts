import { type GroupPosition, getGroupPosition } from './getGroupPosition';
import { getIdFromTimelineObject } from './getIdFromTimelineObject';
import type { DisplayList, TimelineRow } from './toDisplayList';

/** A row of the list: an entry, with data that depends on the rows around it. */
export type ListRow = {
  key: string;
  entry: TimelineRow;
  position: GroupPosition;
  /** True if the "new messages" divider is above this row. */
  isFirstUnread: boolean;
  isNewestMail: boolean;
  isOldestMail: boolean;
};

const rowOf = new WeakMap<TimelineRow, ListRow>();

/** Returns the same object as before if nothing has changed, so that the row does not render. */
function keepRow(row: ListRow): ListRow {
  const before = rowOf.get(row.entry);
  const isSame = before && (Object.keys(row) as (keyof ListRow)[]).every((name) => before[name] === row[name]);
  if (isSame) return before;
  rowOf.set(row.entry, row);
  return row;
}

export const getRowKey = (entry: TimelineRow) =>
  entry.timelineType === 'DIVIDER' ? entry.id : getIdFromTimelineObject(entry);

/** Converts messages (newest first) to the rows of the list (oldest first). */
export function toListRows({ messages, firstMailMessageId, lastMailMessageId }: DisplayList, firstUnreadId?: string) {
  let isNewerFirstUnread = false;
  const rows = messages.map((entry, index) => {
    const key = getRowKey(entry);
    const isFirstUnread = key === firstUnreadId;
    // The "new messages" divider separates a group.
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
