import { EMOJI_TABLE } from './emojiTable';

export type EmojiGroup = keyof typeof EMOJI_TABLE;
export type EmojiEntry = { char: string; words: string };

const MOST_HITS = 50;

const toEntries = (table: string): EmojiEntry[] =>
  table
    .trim()
    .split('\n')
    .map((line) => {
      const end = line.indexOf(' ');
      return { char: line.slice(0, end), words: line.slice(end + 1) };
    });

/** In the order of a keyboard. */
export const emojiGroups = (Object.keys(EMOJI_TABLE) as EmojiGroup[]).map((key) => ({
  key,
  emoji: toEntries(EMOJI_TABLE[key]),
}));

const all = emojiGroups.flatMap(({ emoji }) => emoji);

/** Each word of the query must begin a word of the emoji. Pasted emoji are found too. */
export function findEmoji(query: string): EmojiEntry[] {
  const wanted = query.toLowerCase().split(/\s+/).filter(Boolean);
  const isHit = ({ char, words }: EmojiEntry) => {
    const known = words.split(/[ -]/);
    return wanted.every((part) => char === part || known.some((word) => word.startsWith(part)));
  };
  return all.filter(isHit).slice(0, MOST_HITS);
}
