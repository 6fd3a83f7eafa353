import { useEffect, useState } from 'react';
import { type EmojiEntry, type EmojiWords, emojiGroups, findEmoji, getEmoji } from '@/model/emoji';
import { type EmojiTitle, layOutEmoji } from '../logic/layOutEmoji';
import { type EmojiCounts, getFrequentEmoji, readEmojiCounts } from '../state/frequentEmoji';

export type EmojiChoice = {
  /** Shows the emoji picked most often on this device first. */
  enableFrequentlyUsedEmoji?: boolean;
  numFrequentlyUsedEmoji?: number;
  /** Emoji shown before those picked most often. */
  defaultFrequentlyUsedEmoji?: string[];
  /** An emoji is shown only if all these functions accept it. */
  filterFunctions?: ((emoji: EmojiEntry) => boolean)[];
  showCategoryTitleInSearchResults?: boolean;
};

type Layout = { columns: number; size: number };

const NONE: never[] = [];

/** The rows of `EmojiInput`: the results of the search, or all emoji. */
export function useEmojiRows(
  query: string,
  words: EmojiWords | undefined,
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
  // Do not read the counts after each pick: the emoji would change places while the user is picking.
  // biome-ignore lint/correctness/useExhaustiveDependencies: read them again for each search
  useEffect(() => {
    if (enableFrequentlyUsedEmoji) void readEmojiCounts().then(setCounts);
  }, [enableFrequentlyUsedEmoji, query]);

  const isShown = (emoji: EmojiEntry) => filterFunctions.every((accepts) => accepts(emoji));
  const getFrequent = () =>
    getFrequentEmoji(counts, defaultFrequentlyUsedEmoji, numFrequentlyUsedEmoji).flatMap(
      (char) => getEmoji(char) ?? [],
    );
  const hits = query ? new Set(findEmoji(query, words ?? {})) : undefined;
  const groups: { title?: EmojiTitle; emoji: EmojiEntry[] }[] = emojiGroups.map(({ key, emoji }) => ({
    title: key,
    emoji: emoji.filter((one) => isShown(one) && (!hits || hits.has(one))),
  }));
  if (!hits && enableFrequentlyUsedEmoji) groups.unshift({ title: 'frequent', emoji: getFrequent().filter(isShown) });
  const hasTitles = !hits || showCategoryTitleInSearchResults;
  return {
    rows: layOutEmoji(hasTitles ? groups : [{ emoji: groups.flatMap(({ emoji }) => emoji) }], layout),
    // Until the words have loaded, no search finds anything.
    isNothingFound: words !== undefined && hits !== undefined && groups.every(({ emoji }) => emoji.length === 0),
  };
}
