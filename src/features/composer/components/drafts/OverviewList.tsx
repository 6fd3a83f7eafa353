/*
 * Turns an infinite query into a list under date headings, for whatever kind of entry the caller
 * can give an id and a date for. The pages are joined, freed of duplicates and grouped, and the
 * groups become the sections of `SectionedList`. Before that, a query without data ends in an
 * error or in placeholders, and one without entries in the empty state. Reaching the end asks for
 * the next page, whose progress or failure shows in the footer.
 */
import type { InfiniteData, UseInfiniteQueryResult } from '@tanstack/react-query';
import type { ReactNode } from 'react';
import { ScrollView, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { hasNothingToShow } from '@/core/api/query/hasNothingToShow';
import { CorvalineDate } from '@/core/helpers/CorvalineDate';
import { useTimeText } from '@/core/helpers/useTimeText';
import { EmptyState } from '@/design/emptyState/EmptyState';
import { LoadFailed } from '@/design/emptyState/LoadFailed';
import { isSectionHeader } from '@/design/lists/flattenSections';
import { SectionedList } from '@/design/lists/SectionedList';
import { ThemedRefreshControl } from '@/design/lists/ThemedRefreshControl';
import { SkeletonRepeater } from '@/design/shared/SkeletonRepeater';
import { useRefreshQueryOnScreenFocus } from '@/design/shared/useRefreshQueryOnScreenFocus';
import { Text } from '@/design/text/Text';
import { useColours } from '@/design/theme/useColours';
import type { PagedResponse } from '@/model/page';
import { groupByRecentDates, OLDER } from '../../logic/drafts/groupByRecentDates';
import { DraftsLoader, ROW_HEIGHT } from './OverviewCard';
import './DraftsEmpty'; // Adds `EmptyState.Drafts`.

/**
 * `title` is a key, not yet text to show: a date or the marker `OLDER`, which the divider
 * translates.
 */
type Section<Item> = { title: string; data: Item[] };
type Props<Item> = {
  type: 'DRAFTS' | 'SENT';
  query: UseInfiniteQueryResult<InfiniteData<PagedResponse<Item>>>;
  getId: (item: Item) => string;
  getDate: (item: Item) => string;
  /** The heading above the entries from before this week. */
  olderTitle: string;
  renderItem: (info: { item: Item }) => ReactNode;
};

/** Joins the pages. An entry can be in two of them: one that was added meanwhile moves the others to the next page. */
function toItems<Item>(pages: PagedResponse<Item>[], getId: (item: Item) => string) {
  const items = pages.flatMap((page) => page.items);
  // A `Map` keeps the place of the first copy but the value of the last. Pages with a, b and b, c
  // give a, b, c, where b is the one from the second page.
  return [...new Map(items.map((item) => [getId(item), item])).values()];
}

/** A list of drafts or sent entries, grouped by day. */
export function OverviewList<Item extends object>({
  type,
  query,
  getId,
  getDate,
  olderTitle,
  renderItem,
}: Props<Item>) {
  const { bottom } = useSafeAreaInsets();
  const { data, hasNextPage, isFetchingNextPage, isFetchNextPageError, fetchNextPage, refetch } = query;
  // `cancelRefetch: false` lets a request that is already running finish; by default `refetch`
  // would cancel it and start again.
  useRefreshQueryOnScreenFocus(() => refetch({ cancelRefetch: false }));

  // Wrapped so that arguments of a press or a pull never reach `refetch` as its options. It
  // returns the promise, which tells the caller when the refresh is over.
  const refresh = () => refetch();
  // Judged by the data and not by the error: if a later refresh fails, the entries loaded before
  // stay on screen.
  if (!data) {
    if (hasNothingToShow(query)) return <LoadFailed onRetry={refresh} style={$failed} />;
    return <Skeletons style={$top} />;
  }

  const sections = groupByRecentDates(toItems(data.pages, getId), getDate).map(([title, items]) => ({
    title,
    data: items,
  }));
  // Still a scroll view, so that an empty list can be pulled down to refresh.
  if (sections.length === 0)
    return (
      <ScrollView refreshControl={<ThemedRefreshControl onRefresh={refresh} />} contentContainerStyle={$grow}>
        <EmptyState.Drafts type={type} />
      </ScrollView>
    );

  // Serves both the end of the list and the retry button. The end can be reached again while a
  // page is loading, and the check prevents a second request for it.
  const next = () => {
    if (hasNextPage && !isFetchingNextPage) void fetchNextPage();
  };
  // The error counts only while no request runs, so a retry swaps the message for placeholders at
  // once. Without a next page the footer is left out altogether.
  const footer = isFetchNextPageError && !isFetchingNextPage ? <LoadFailed onRetry={next} /> : <Skeletons />;
  // Headings and entries share one list and need distinct keys: an entry with the id "draft_7"
  // gets "drafts_tab_draft_7", a heading gets "drafts_tab_divider_" and its title.
  return (
    <SectionedList<Section<Item>, Item>
      data={sections}
      childrenKey="data"
      keyExtractor={(item) =>
        `drafts_tab_${isSectionHeader<Section<Item>>(item) ? `divider_${item.title}` : getId(item)}`
      }
      renderHeader={({ item: { title } }) => <DraftsOverviewDateDivider dateKey={title} olderTitle={olderTitle} />}
      renderItem={renderItem}
      estimatedItemHeight={ROW_HEIGHT}
      onEndReached={next}
      onEndReachedThreshold={0.3}
      onRefresh={refresh}
      ListFooterComponent={hasNextPage ? footer : undefined}
      contentContainerStyle={{ paddingBottom: bottom + UNDER_THE_FADE }}
    />
  );
}

const Skeletons = ({ style }: { style?: ViewStyle }) => (
  <SkeletonRepeater amount={3} style={style}>
    <DraftsLoader />
  </SkeletonRepeater>
);

/**
 * `OLDER` must be tested first, as it is no date that `CorvalineDate` could format.
 */
function DraftsOverviewDateDivider({ dateKey, olderTitle }: { dateKey: string; olderTitle: string }) {
  const color = useColours().hint;
  const text = useTimeText(() =>
    dateKey === OLDER ? olderTitle : new CorvalineDate(dateKey).getDraftsOverviewDividerTime(),
  );
  return (
    <View style={$divider}>
      <Text role="heading" preset="Text xs" weight="semiBold" numberOfLines={1} text={text} color={color} />
    </View>
  );
}

/** Room below the last card, so that it can scroll above the gradient at the bottom of the screen. */
const UNDER_THE_FADE = 140;
/** The height of a day's heading, so that the cards appear where their placeholders were. */
const $top: ViewStyle = { marginTop: 41 };
const $failed: ViewStyle = { marginTop: 80 };
/**
 * Lets the content fill the screen even when it is short, so the empty state has the full height
 * to lay itself out in.
 */
const $grow: ViewStyle = { flexGrow: 1, paddingBottom: 40 };
/**
 * The paddings add up to 24, which leaves 17 of the 41 in `$top` for the line of text. Changing
 * them means changing `$top` as well, or the cards jump when loading ends.
 */
const $divider: ViewStyle = { paddingTop: 16, paddingBottom: 8, paddingHorizontal: 16 };
