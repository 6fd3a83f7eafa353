import { LegendList, type LegendListProps, type LegendListRef } from '@legendapp/list/react-native';
import { cloneElement, type ReactElement, type Ref, useEffect, useEffectEvent, useRef } from 'react';
import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useShown } from './useShown';

export type RecyclingListProps<Item> = Omit<LegendListProps<Item>, 'data' | 'children' | 'refreshControl'> & {
  data: readonly Item[];
  renderItem: NonNullable<LegendListProps<Item>['renderItem']>;
  ref?: Ref<LegendListRef>;
  refreshControl?: ReactElement<{ style?: StyleProp<ViewStyle> }>;
  /** Called with the rows that the list really shows, which can be older than `data`, and with those it showed before. */
  onRowsShown?: (rows: readonly Item[], before: readonly Item[]) => void;
};

/**
 * A list for many rows. It renders only the visible ones and reuses their views. It fills its parent. For pull to
 * refresh use `ThemedRefreshControl`, which also works in the browser.
 */
export function RecyclingList<Item>({
  data,
  refreshControl,
  onRowsShown,
  onStartReached,
  style,
  ...rest
}: RecyclingListProps<Item>) {
  const shown = useShown(data, rest.keyExtractor ?? getPlace);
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

  const isBrowser = Platform.OS === 'web';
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
    refreshControl: isBrowser ? undefined : refreshControl,
  } as LegendListProps<Item>;
  const list = <LegendList {...props} />;
  return (
    <View {...shown.box} style={styles.fill}>
      {isBrowser && refreshControl ? cloneElement(refreshControl, {}, list) : list}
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
