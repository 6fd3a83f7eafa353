import { useState } from 'react';

type Row = { id: string };

/** Up to this offset the list counts as scrolled to the top. */
const AT_TOP = 8;

/**
 * Props for a list in which rows appear at the top or move there. If the user has scrolled down, the visible rows keep
 * their position: the list keeps a row in place that has not moved itself. At the top, new rows are shown. Call
 * `follow` with every scroll offset, and `noteRows` with the rows that the list shows.
 */
export function useKeptPlace<Item extends Row>() {
  const [place] = useState(() => {
    let offset = 0;
    let shown: readonly Item[] = [];
    return {
      follow: (next: number) => {
        offset = next;
      },
      noteRows: (rows: readonly Item[]) => {
        shown = rows;
      },
      maintainVisibleContentPosition: {
        data: true,
        size: true,
        // A row has not moved if the same row as before comes after it.
        shouldRestorePosition: ({ id }: Item, index: number, next: readonly Item[]) =>
          offset > AT_TOP && shown[shown.findIndex((row) => row.id === id) + 1]?.id === next[index + 1]?.id,
      },
    };
  });
  return place;
}
