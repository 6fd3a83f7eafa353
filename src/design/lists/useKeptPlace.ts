import { useEffect, useRef, useState } from 'react';

type Row = { id: string };

/** Up to this offset the list counts as being at its top. */
const AT_TOP = 8;

/**
 * Settings for a list whose rows come in at the top and move there. Whoever reads further down keeps the rows in sight: the
 * list holds on to one that has stayed where it was, and does not follow one to the top. At the top, what is new shows.
 * Tell `follow` every offset.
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
