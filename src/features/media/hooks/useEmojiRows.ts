import { useEffect, useState } from 'react';
import { type EmojiEntry, type EmojiWords, emojiGroups, findEmoji, getEmoji } from '@/model/emoji';
import { type EmojiCounts, getFrequentEmoji, readEmojiCounts } from '../logic/frequentEmoji';
import { type EmojiTitle, layOutEmoji } from '../logic/layOutEmoji';

export type EmojiChoice = {
  /** The emoji picked most often stand first. They are counted on this device. */
  enableFrequentlyUsedEmoji?: boolean;
  numFrequentlyUsedEmoji?: number;
  /** Stand before those that were counted. */
  defaultFrequentlyUsedEmoji?: string[];
  /** Only emoji that all of them accept are shown. */
  filterFunctions?: ((emoji: EmojiEntry) => boolean)[];
  showCategoryTitleInSearchResults?: boolean;
};

type Layout = { columns: number; size: number };

const NONE: never[] = [];

/** The rows of the keyboard: what the query finds, or all emoji. */
export function useEmojiRows(
  query: string,
  words: EmojiWords,
  {
    enableFrequentlyUsedEmoji = true,
    numFrequentlyUsedEmoji = 18,
    defaultFrequentlyUsedEmoji = NONE,
    filterFunctions = NONE,
    showCategoryTitleInSearchResults = false,
  }: EmojiChoice,
  layout: Layout,
) {
  const [counts, setCounts] = useState<EmojiCounts>({});
  // Not after each pick: the emoji would change places under the finger.
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new search shows what was picked meanwhile
  useEffect(() => {
    if (enableFrequentlyUsedEmoji) void readEmojiCounts().then(setCounts);
  }, [enableFrequentlyUsedEmoji, query]);

  const isShown = (emoji: EmojiEntry) => filterFunctions.every((accepts) => accepts(emoji));
  const getFrequent = () =>
    getFrequentEmoji(counts, defaultFrequentlyUsedEmoji, numFrequentlyUsedEmoji).flatMap(
      (char) => getEmoji(char) ?? [],
    );
  const hits = query ? new Set(findEmoji(query, words)) : undefined;
  const groups: { title?: EmojiTitle; emoji: EmojiEntry[] }[] = emojiGroups.map(({ key, emoji }) => ({
    title: key,
    emoji: emoji.filter((one) => isShown(one) && (!hits || hits.has(one))),
  }));
  if (!hits && enableFrequentlyUsedEmoji) groups.unshift({ title: 'frequent', emoji: getFrequent().filter(isShown) });
  const hasTitles = !hits || showCategoryTitleInSearchResults;
  return {
    rows: layOutEmoji(hasTitles ? groups : [{ emoji: groups.flatMap(({ emoji }) => emoji) }], layout),
    isNothingFound: hits?.size === 0,
  };
}
