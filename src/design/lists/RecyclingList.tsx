import { LegendList, type LegendListProps, type LegendListRef } from '@legendapp/list/react-native';
import { type Ref, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { Refreshing } from './Refreshing';
import { ThemedRefreshControl } from './ThemedRefreshControl';
import { useShown } from './useShown';

type Replaced = 'data' | 'children' | 'onRefresh' | 'refreshing' | 'refreshControl' | 'progressViewOffset';

export type RecyclingListProps<Item> = Omit<LegendListProps<Item>, Replaced> & {
  data: readonly Item[];
  renderItem: NonNullable<LegendListProps<Item>['renderItem']>;
  ref?: Ref<LegendListRef>;
  /** Called when the user pulls the list down. A mark is shown until the returned promise has settled. */
  onRefresh?: () => Promise<unknown> | undefined;
  /** False turns pull to refresh off. Do not remove `onRefresh` for that: the list would mount again at its start. */
  canRefresh?: boolean;
  /** The height of a header that covers the top of the list. */
  topOffset?: number;
  /** Called with the rows that the list really shows, which can be older than `data`, and with those it showed before. */
  onRowsShown?: (rows: readonly Item[], before: readonly Item[]) => void;
};

/** A list for many rows. It renders only the visible ones and reuses their views. It fills its parent. */
export function RecyclingList<Item>({
  data,
  onRefresh,
  canRefresh = true,
  topOffset = 0,
  onRowsShown,
  onStartReached,
  style,
  ...rest
}: RecyclingListProps<Item>) {
  const shown = useShown(data, rest.keyExtractor ?? getPlace, Boolean(rest.maintainScrollAtEnd));
  const { isHidden } = shown;
  const before = useRef<readonly Item[]>([]);
  const tell = useEffectEvent((rows: readonly Item[]) => onRowsShown?.(rows, before.current));
  useEffect(() => {
    tell(shown.rows);
    before.current = shown.rows;
  }, [shown.rows]);

  /**
   * A list that is hidden just after it has appeared takes itself for scrolled to its start. A chat would then load older
   * messages on each visit.
   */
  const reachStart: typeof onStartReached = (place) => (isHidden() ? undefined : onStartReached?.(place));

  const [refreshes, setRefreshes] = useState(0);
  async function refresh() {
    const end = onRefresh?.();
    if (!end) return;
    setRefreshes((count) => count + 1);
    await end.finally(() => setRefreshes((count) => count - 1));
  }

  const isBrowser = Platform.OS === 'web';
  const pull = { onRefresh: refresh, enabled: canRefresh, progressViewOffset: topOffset };
  const content = StyleSheet.flatten(rest.contentContainerStyle);
  const props = {
    recycleItems: true,
    showsVerticalScrollIndicator: false,
    showsHorizontalScrollIndicator: false,
    ...(isBrowser && !rest.renderScrollComponent ? toElementProps(rest) : rest),
    // Browsers scroll to what gets the focus. It must not end up behind the bar for which the content leaves space.
    style: [styles.fill, isBrowser && { scrollPaddingBottom: content?.paddingBottom }, style],
    data: shown.rows,
    onStartReached: onStartReached && reachStart,
    refreshControl: !isBrowser && onRefresh ? <ThemedRefreshControl {...pull} /> : undefined,
  } as LegendListProps<Item>;
  const list = <LegendList {...props} />;
  return (
    <View {...shown.box} style={styles.fill}>
      {isBrowser && onRefresh ? <ThemedRefreshControl {...pull}>{list}</ThemedRefreshControl> : list}
      <Refreshing isVisible={refreshes > 0} top={topOffset} />
    </View>
  );
}

/**
 * In the browser, a list without `renderScrollComponent` scrolls in a plain element. It would get all properties that
 * only a scroll view knows, and React reports each of them.
 */
const toElementProps = <Item,>({
  keyboardDismissMode: _mode,
  keyboardShouldPersistTaps: _taps,
  scrollEnabled: _isEnabled,
  ...props
}: Omit<RecyclingListProps<Item>, 'data'>) => props;

const getPlace = (_row: unknown, index: number) => String(index);

const styles = StyleSheet.create({ fill: { flex: 1 } });
