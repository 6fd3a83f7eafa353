import { EMOJI_TABLE, TONED_EMOJI } from './emojiTable';

export type EmojiGroup = keyof typeof EMOJI_TABLE;
/** For each emoji its name in one language and, after a semicolon, further words for the search. */
export type EmojiWords = Readonly<Record<string, string>>;

export type EmojiEntry = {
  char: string;
  /** The name and search words in English. */
  words: string;
  /** The same emoji with other skin tones. */
  tones?: EmojiEntry[];
  /** For an emoji with a skin tone: the one without. */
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

/** In the usual order of emoji keyboards. */
export const emojiGroups = (Object.keys(EMOJI_TABLE) as EmojiGroup[]).map((key) => ({
  key,
  emoji: EMOJI_TABLE[key].trim().split('\n').map(toEntry),
}));

const all = emojiGroups.flatMap(({ emoji }) => emoji);
const byChar = new Map(all.map((entry) => [entry.char, entry]));

export const getEmoji = (char: string) => byChar.get(char);

/** Splits a text into lower-case words without accents, since many people leave accents out. */
const toPlainWords = (text: string) =>
  text
    .toLowerCase()
    .replaceAll('œ', 'oe')
    .normalize('NFD')
    .replace(/\p{M}/gu, '')
    .split(/[\s;:,’'()-]+/)
    .filter(Boolean);

/** The name that screen readers use. */
export const getEmojiName = ({ char, words, derivedFrom }: EmojiEntry, translated: EmojiWords): string =>
  translated[derivedFrom?.char ?? char]?.split(';')[0] ?? words;

/**
 * Finds emoji of which some word begins with each word of the query, in the given
 * language or in English. A pasted emoji is found too.
 */
export function findEmoji(query: string, translated: EmojiWords = {}): EmojiEntry[] {
  const wanted = toPlainWords(query);
  const isHit = ({ char, words }: EmojiEntry) => {
    const known = toPlainWords(`${words} ${translated[char] ?? ''}`);
    return wanted.every((part) => char === part || known.some((word) => word.startsWith(part)));
  };
  return all.filter(isHit).slice(0, MOST_HITS);
}

/** The code points as in the file names of emoji picture sets: "1f44d-1f3fd". */
export const toUnified = (char: string) => [...char].map((point) => point.codePointAt(0)?.toString(16)).join('-');
