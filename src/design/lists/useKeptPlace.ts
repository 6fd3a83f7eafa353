import { useState } from 'react';

type Row = { id: string };

/** Up to this offset the list counts as scrolled to the top. */
const AT_TOP = 8;
/** Up to this offset a new first row would be hidden without any sign of it, so the list scrolls to the top. */
const NEAR_TOP = 98;

/**
 * Props for a list in which rows appear at the top or move there. If the user has scrolled down, the visible rows keep
 * their position: the list keeps a row in place that has not moved itself. At the top, new rows are shown. Call
 * `follow` with every scroll offset, and `noteRows` with the rows that the list shows. If `noteRows` returns true, scroll
 * the list to its top.
 */
export function useKeptPlace<Item extends Row>() {
  const [place] = useState(() => {
    let offset = 0;
    let shown: readonly Item[] = [];
    /** Whether rows have appeared just above the visible ones. */
    const isPushedDown = (next: readonly Item[]) =>
      offset > 0 && offset < NEAR_TOP && next.findIndex(({ id }) => id === shown[0]?.id) > 0;
    return {
      follow: (next: number) => {
        offset = next;
      },
      noteRows: (rows: readonly Item[]) => {
        const hasNewTop = isPushedDown(rows);
        shown = rows;
        return hasNewTop;
      },
      maintainVisibleContentPosition: {
        data: true,
        size: true,
        // A row has not moved if the same row as before comes after it.
        shouldRestorePosition: ({ id }: Item, index: number, next: readonly Item[]) =>
          offset > AT_TOP &&
          !isPushedDown(next) &&
          shown[shown.findIndex((row) => row.id === id) + 1]?.id === next[index + 1]?.id,
      },
    };
  });
  return place;
}
