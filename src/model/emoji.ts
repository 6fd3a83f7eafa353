import { EMOJI_TABLE, TONED_EMOJI } from './emojiTable';

export type EmojiGroup = keyof typeof EMOJI_TABLE;
/** For each emoji its name and, after a semicolon, further words for the search. */
export type EmojiWords = Readonly<Record<string, string>>;

export type EmojiEntry = {
  char: string;
  /** The same emoji with other skin tones. */
  tones?: EmojiEntry[];
  /** For an emoji with a skin tone: the one without. */
  derivedFrom?: EmojiEntry;
};

const MOST_HITS = 50;
const TONES = ['🏻', '🏼', '🏽', '🏾', '🏿'];
const toned = new Set(TONED_EMOJI);

function toEntry(char: string): EmojiEntry {
  const entry: EmojiEntry = { char };
  if (toned.has(char)) entry.tones = TONES.map((tone) => ({ char: char + tone, derivedFrom: entry }));
  return entry;
}

/** The groups in the usual order of emoji keyboards. */
export const emojiGroups = (Object.keys(EMOJI_TABLE) as EmojiGroup[]).map((key) => ({
  key,
  emoji: EMOJI_TABLE[key].trim().split(/\s/).map(toEntry),
}));

const all = emojiGroups.flatMap(({ emoji }) => emoji);
const byChar = new Map(all.map((entry) => [entry.char, entry]));

export const getEmoji = (char: string) => byChar.get(char);

/**
 * Splits a text into lower-case words. Removes accents, since many people leave them out, and skin tones, which phone
 * keyboards add to an emoji.
 */
const toPlainWords = (text: string) =>
  text
    .toLowerCase()
    .replaceAll('œ', 'oe')
    .replaceAll('ß', 'ss')
    .normalize('NFD')
    .replace(/\p{M}|[\u{1F3FB}-\u{1F3FF}]/gu, '')
    .split(/[\s;:,’'“”„"()-]+/)
    .filter(Boolean);

/** The name that screen readers use. */
export const getEmojiName = ({ char, derivedFrom }: EmojiEntry, words?: EmojiWords): string =>
  words?.[derivedFrom?.char ?? char]?.split(';')[0] ?? '';

/** Finds emoji of which some word begins with each word of the query. A pasted emoji is found too. */
export function findEmoji(query: string, words: EmojiWords): EmojiEntry[] {
  const wanted = toPlainWords(query);
  const isHit = ({ char }: EmojiEntry) => {
    const known = toPlainWords(words[char] ?? '');
    return wanted.length > 0 && wanted.every((part) => char === part || known.some((word) => word.startsWith(part)));
  };
  return all.filter(isHit).slice(0, MOST_HITS);
}

/** The code points as in the file names of emoji picture sets: "1f44d-1f3fd". */
export const toUnified = (char: string) => [...char].map((point) => point.codePointAt(0)?.toString(16)).join('-');
