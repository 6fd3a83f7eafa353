/*
 * Draws a box of suggestions in rows of fixed height and keeps the active row in view. The parent
 * owns the items and the active index and draws the content of each row; the list adds height,
 * padding and highlight through the style it hands over. When the index or the found rows change,
 * an effect scrolls the list.
 */
import { type ReactElement, useEffect, useRef } from 'react';
import { FlatList, type StyleProp, View, type ViewStyle } from 'react-native';
import { keepFocus } from '@/design/buttons/keepFocus';
import { renderSheetScroll } from '@/design/lists/renderSheetScroll';
import { adaptable } from '@/design/theme/adaptable';
import { borders } from '@/design/theme/borders';
import { colors } from '@/design/theme/colors';
import { useColours } from '@/design/theme/useColours';
import { useTheme } from '@/design/theme/useTheme';

/**
 * The scroll offset, the row layout and the row style all count on this height.
 */
const ROW = 40;
/** Draws only a few rows at first: a company can have thousands of people. */
const DRAWN_AT_FIRST = 8;

type Props<Item> = {
  items: Item[];
  activeIndex: number;
  getKey: (item: Item) => string;
  renderRow: (item: Item, style: StyleProp<ViewStyle>) => ReactElement;
  /** Place and height. */
  style?: StyleProp<ViewStyle>;
};

/** The suggestions above a text field. The arrow keys move through the rows. */
export function SuggestionList<Item>({ items, activeIndex, getKey, renderRow, style }: Props<Item>) {
  const { key } = useTheme();
  const { card: backgroundColor, line: borderColor } = useColours();
  const list = useRef<FlatList<Item>>(null);
  const active = adaptable(key, colors.lunar.dark230, colors.greyscale.grey950);

  // Stands for the result as a whole. The items may be a new array on each render, and as a
  // dependency they would undo the user's scrolling.
  const firstKey = items[0] && getKey(items[0]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another letter finds other rows; show the best of them
  useEffect(() => {
    // Leaves two rows visible above the active one: index 5 scrolls to (5 - 2) * 40 = 120. Indexes
    // 0 and 1 would give a negative offset and stay at 0.
    list.current?.scrollToOffset({ offset: Math.max(0, (activeIndex - 2) * ROW), animated: false });
  }, [activeIndex, items.length, firstKey]);

  // Must stay below the hooks, which have to run in the same order on every render.
  if (items.length === 0) return null;
  return (
    <View {...keepFocus} testID="SUGGESTIONS" style={[$box, { backgroundColor, borderColor }, style]}>
      <FlatList
        ref={list}
        data={items}
        extraData={activeIndex}
        keyExtractor={getKey}
        renderItem={({ item, index }) => renderRow(item, [$row, index === activeIndex && { backgroundColor: active }])}
        getItemLayout={getRowLayout}
        renderScrollComponent={renderSheetScroll}
        initialNumToRender={DRAWN_AT_FIRST}
        windowSize={5}
        keyboardShouldPersistTaps="always"
        showsVerticalScrollIndicator={false}
      />
    </View>
  );
}

/**
 * Tells the list where a row lies without measuring it, so it can scroll to rows that are not
 * drawn yet. Row 10 starts at 400.
 */
const getRowLayout = (_: unknown, index: number) => ({ index, length: ROW, offset: index * ROW });
const $box: ViewStyle = {
  position: 'absolute',
  left: -4,
  right: -4,
  zIndex: 10,
  maxWidth: 440,
  borderWidth: 1,
  borderRadius: borders.md,
  overflow: 'hidden',
  boxShadow: '0 -4px 16px rgba(0,0,0,0.12)',
};
const $row: ViewStyle = { height: ROW, paddingHorizontal: 12 };
