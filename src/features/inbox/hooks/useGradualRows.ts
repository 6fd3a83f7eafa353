import { useLayoutEffect, useReducer, useState } from 'react';
import { beforeDrawing, isBusyDrawing } from '@/core/store/drawing';
import { ROWS_IN_SIGHT } from '../logic/getRowHeight';

type Row = { id: string };

/** So many new rows can be drawn at a time without a long pause. */
const MOST_NEW = 2;

/**
 * Replaces only a few of the shown rows by the topmost new ones. Below them, the others keep their old order. If too
 * few others are left to fill the screen, all new rows show at once.
 */
function approach<Item extends Row>(shown: readonly Item[], rows: readonly Item[]) {
  const inSight = new Set(shown.slice(0, ROWS_IN_SIGHT).map(({ id }) => id));
  let news = 0;
  const end = rows.slice(0, ROWS_IN_SIGHT).findIndex(({ id }) => !inSight.has(id) && ++news > MOST_NEW);
  if (end < 0) return rows;
  const rest = new Map(rows.slice(end).map((row) => [row.id, row]));
  const next = [...rows.slice(0, end), ...shown.flatMap(({ id }) => rest.get(id) ?? [])];
  return next.length < Math.min(shown.length, rows.length, ROWS_IN_SIGHT) ? rows : next;
}

/**
 * In a rush of live events, each rendering can have other rows at the top, and drawing all of them takes long. This
 * returns the rows of a list in which they arrive a few at a time. The rows of another list show at once.
 */
export function useGradualRows<Item extends Row>(rows: readonly Item[], list: unknown): readonly Item[] {
  'use no memo'; // Reads what the last render returned.
  const [last] = useState(() => ({ shown: rows, list }));
  const [, goOn] = useReducer((count: number) => count + 1, 0);
  const shown = last.list === list && isBusyDrawing() ? approach(last.shown, rows) : rows;
  useLayoutEffect(() => {
    Object.assign(last, { shown, list });
    if (shown !== rows) beforeDrawing(goOn);
  });
  return shown;
}
