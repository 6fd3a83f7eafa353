import { useEffect, useRef, useState } from 'react';

type Row = { id: string };

/** Up to this offset the list counts as scrolled to the top. */
const AT_TOP = 8;

/**
 * Props for a list in which rows appear at the top or move there. If the user has scrolled down, the visible rows keep
 * their position: the list keeps a row in place that has not moved itself. At the top, new rows are shown. Call
 * `follow` with every scroll offset.
 */
export function useKeptPlace<Item extends Row>(rows: readonly Item[]) {
  const offset = useRef(0);
  const before = useRef(rows);
  useEffect(() => {
    before.current = rows;
  }, [rows]);

  const [place] = useState(() => ({
    follow: (next: number) => {
      offset.current = next;
    },
    maintainVisibleContentPosition: {
      data: true,
      size: true,
      shouldRestorePosition: ({ id }: Item, index: number, next: readonly Item[]) => {
        if (offset.current <= AT_TOP) return false;
        const last = before.current;
        return last[last.findIndex((row) => row.id === id) + 1]?.id === next[index + 1]?.id;
      },
    },
  }));
  return place;
}
