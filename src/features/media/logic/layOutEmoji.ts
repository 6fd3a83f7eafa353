/*
 * Turns groups of emoji into one flat list of rows, titles and emoji lines alike. A running `y`
 * grows by the height of each row added, so a row starts where the one before it ends.
 */
import type { EmojiEntry, EmojiGroup } from '@/model/emoji';

export type EmojiTitle = EmojiGroup | 'frequent';
export type EmojiRow = { key: string; y: number; title?: EmojiTitle; emoji?: EmojiEntry[] };

export const TITLE_HEIGHT = 34;

/** Arranges titles and lines of emoji in rows. `y` is the top of each row. */
export function layOutEmoji(
  groups: { title?: EmojiTitle; emoji: EmojiEntry[] }[],
  { columns, size }: { columns: number; size: number },
): EmojiRow[] {
  const rows: EmojiRow[] = [];
  let y = 0;
  for (const { title, emoji } of groups) {
    // An empty group gets no title either.
    if (emoji.length === 0) continue;
    if (title) {
      rows.push({ key: title, y, title });
      y += TITLE_HEIGHT;
    }
    // With 8 columns, 20 emoji start lines at 0, 8 and 16; the last line holds 4.
    for (let start = 0; start < emoji.length; start += columns) {
      rows.push({ key: `${title ?? 'untitled'} ${start}`, y, emoji: emoji.slice(start, start + columns) });
      y += size;
    }
  }
  return rows;
}
