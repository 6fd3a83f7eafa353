import AsyncStorage from '@react-native-async-storage/async-storage';
import { forgetAfter } from '@/core/store/endings';

const KEY = '@EmojiInput:frequentlyUsedEmoji';

/** How often each emoji was picked, in the order in which they were first picked. */
export type EmojiCounts = Record<string, number>;

export async function readEmojiCounts(): Promise<EmojiCounts> {
  const text = await AsyncStorage.getItem(KEY);
  try {
    return Object(JSON.parse(text ?? '{}'));
  } catch {
    // Unreadable counts are worth no failure: they begin anew.
    return {};
  }
}

let lastWrite: Promise<void> = Promise.resolve();

/** Two picks in a row must not each write the counts without the other. */
export function countEmoji(char: string): Promise<void> {
  lastWrite = lastWrite.then(async () => {
    const counts = await readEmojiCounts();
    await AsyncStorage.setItem(KEY, JSON.stringify({ ...counts, [char]: (counts[char] ?? 0) + 1 }));
  });
  return lastWrite;
}

export const clearFrequentlyUsedEmoji = () => {
  lastWrite = lastWrite.then(() => AsyncStorage.removeItem(KEY));
  return lastWrite;
};
forgetAfter('session', clearFrequentlyUsedEmoji);

/** The given ones, then those picked most often. Of two picked equally often, the one that came later stands first. */
export function getFrequentEmoji(counts: EmojiCounts, given: string[], amount: number): string[] {
  const counted = Object.entries(counts)
    .sort(([, one], [, other]) => one - other)
    .reverse();
  return [...new Set([...given, ...counted.map(([char]) => char)])].slice(0, amount);
}
