import { EMOJI_TABLE, TONED_EMOJI } from './emojiTable';

export type EmojiGroup = keyof typeof EMOJI_TABLE;
/** By emoji, in one language: its name and, after a semicolon, what else people look for it by. */
export type EmojiWords = Readonly<Record<string, string>>;

export type EmojiEntry = {
  char: string;
  /** In English. */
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

/** As people type who leave out accents. */
const toPlainWords = (text: string) =>
  text
    .toLowerCase()
    .replaceAll('œ', 'oe')
    .normalize('NFD')
    .replace(/\p{M}/gu, '')
    .split(/[\s;:,’'()-]+/)
    .filter(Boolean);

/** What a screen reader calls it. */
export const getEmojiName = ({ char, words, derivedFrom }: EmojiEntry, translated: EmojiWords): string =>
  translated[derivedFrom?.char ?? char]?.split(';')[0] ?? words;

/**
 * Each word of the query must begin a word of the emoji, in the given language or in English. Pasted emoji are found too.
 */
export function findEmoji(query: string, translated: EmojiWords = {}): EmojiEntry[] {
  const wanted = toPlainWords(query);
  const isHit = ({ char, words }: EmojiEntry) => {
    const known = toPlainWords(`${words} ${translated[char] ?? ''}`);
    return wanted.every((part) => char === part || known.some((word) => word.startsWith(part)));
  };
  return all.filter(isHit).slice(0, MOST_HITS);
}

/** Its code points as sets of emoji pictures name their files, as in "1f44d-1f3fd". */
export const toUnified = (char: string) => [...char].map((point) => point.codePointAt(0)?.toString(16)).join('-');
