import { EMOJI_TABLE, TONED_EMOJI } from './emojiTable';

export type EmojiGroup = keyof typeof EMOJI_TABLE;
export type EmojiEntry = {
  char: string;
  words: string;
  /** The same one in the colours of skin that it can take. */
  tones?: EmojiEntry[];
  /** Of a coloured one: the plain one. */
  derivedFrom?: EmojiEntry;
};

const MOST_HITS = 50;
const TONES = ['🏻', '🏼', '🏽', '🏾', '🏿'];
const toned = new Set(TONED_EMOJI);

function toEntry(line: string): EmojiEntry {
  const end = line.indexOf(' ');
  const entry: EmojiEntry = { char: line.slice(0, end), words: line.slice(end + 1) };
  if (toned.has(entry.char))
    entry.tones = TONES.map((tone) => ({ char: entry.char + tone, words: entry.words, derivedFrom: entry }));
  return entry;
}

/** In the order of a keyboard. */
export const emojiGroups = (Object.keys(EMOJI_TABLE) as EmojiGroup[]).map((key) => ({
  key,
  emoji: EMOJI_TABLE[key].trim().split('\n').map(toEntry),
}));

const all = emojiGroups.flatMap(({ emoji }) => emoji);
const byChar = new Map(all.map((entry) => [entry.char, entry]));

export const getEmoji = (char: string) => byChar.get(char);

/** Each word of the query must begin a word of the emoji. Pasted emoji are found too. */
export function findEmoji(query: string): EmojiEntry[] {
  const wanted = query.toLowerCase().split(/\s+/).filter(Boolean);
  const isHit = ({ char, words }: EmojiEntry) => {
    const known = words.split(/[ -]/);
    return wanted.every((part) => char === part || known.some((word) => word.startsWith(part)));
  };
  return all.filter(isHit).slice(0, MOST_HITS);
}

/** Its code points as sets of emoji pictures name their files, as in "1f44d-1f3fd". */
export const toUnified = (char: string) => [...char].map((point) => point.codePointAt(0)?.toString(16)).join('-');
