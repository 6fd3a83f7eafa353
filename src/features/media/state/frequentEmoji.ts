import AsyncStorage from '@react-native-async-storage/async-storage';
import { Logger } from '@/core/helpers/Logger';
import { forgetAfter } from '@/core/store/endings';

const KEY = '@EmojiInput:frequentlyUsedEmoji';

/** How often each emoji was picked. The keys are in the order of the first picks. */
export type EmojiCounts = Record<string, number>;

export async function readEmojiCounts(): Promise<EmojiCounts> {
  try {
    return Object(JSON.parse((await AsyncStorage.getItem(KEY)) ?? '{}'));
  } catch {
    // Unreadable counts are not important enough for an error: start again from zero.
    return {};
  }
}

let lastWrite: Promise<void> = Promise.resolve();

/** Writes one change after the other: two at once would both start from the same counts, and one would be lost. */
function change(write: () => Promise<void>): Promise<void> {
  // Without `catch`, one failed write would prevent all later ones, even the removal at the sign-out.
  lastWrite = lastWrite.then(write).catch((error) => Logger.warn('Emoji', 'The counts were not stored', error));
  return lastWrite;
}

export const countEmoji = (char: string) =>
  change(async () => {
    const counts = await readEmojiCounts();
    await AsyncStorage.setItem(KEY, JSON.stringify({ ...counts, [char]: (counts[char] ?? 0) + 1 }));
  });

forgetAfter('session', () => change(() => AsyncStorage.removeItem(KEY)));

/**
 * The given emoji, then those picked most often. Of two with equal counts, the one whose first pick was later comes
 * first.
 */
export function getFrequentEmoji(counts: EmojiCounts, given: string[], amount: number): string[] {
  const counted = Object.entries(counts)
    .sort(([, one], [, other]) => one - other)
    .reverse();
  return [...new Set([...given, ...counted.map(([char]) => char)])].slice(0, amount);
}
