import { LegendList, type LegendListProps, type LegendListRef } from '@legendapp/list/react-native';
import { cloneElement, type ReactElement, type Ref } from 'react';
import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useShown } from './useShown';

export type RecyclingListProps<Item> = Omit<LegendListProps<Item>, 'data' | 'children' | 'refreshControl'> & {
  data: readonly Item[];
  renderItem: NonNullable<LegendListProps<Item>['renderItem']>;
  ref?: Ref<LegendListRef>;
  refreshControl?: ReactElement<{ style?: StyleProp<ViewStyle> }>;
};

/**
 * A list for many rows. It renders only the visible ones and reuses their views. It fills its parent. For pull to
 * refresh use `ThemedRefreshControl`, which also works in the browser.
 */
export function RecyclingList<Item>({ data, refreshControl, style, ...rest }: RecyclingListProps<Item>) {
  const shown = useShown(data);
  const isBrowser = Platform.OS === 'web';
  const props = {
    recycleItems: true,
    showsVerticalScrollIndicator: false,
    showsHorizontalScrollIndicator: false,
    ...rest,
    style: [styles.fill, style],
    data: shown.data,
    refreshControl: isBrowser ? undefined : refreshControl,
  } as LegendListProps<Item>;
  const list = <LegendList {...props} />;
  return (
    <View {...shown.box} style={styles.fill}>
      {isBrowser && refreshControl ? cloneElement(refreshControl, {}, list) : list}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
