import { type ComponentRef, type ReactNode, useEffect, useRef } from 'react';
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import { adaptable } from '@/design/theme/adaptable';
import { borders } from '@/design/theme/borders';
import { colors } from '@/design/theme/colors';
import { useTheme } from '@/design/theme/useTheme';

/** A longer list scrolls. */
export const NOTE_MAX_SUGGESTIONS_HEIGHT = 200;
const ROW = 40;

type Props<Item> = {
  items: Item[];
  activeIndex: number;
  renderRow: (item: Item, style: StyleProp<ViewStyle>) => ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** What a text field suggests, over it. The arrow keys walk through the rows. */
export function SuggestionList<Item>({ items, activeIndex, renderRow, style }: Props<Item>) {
  const { key } = useTheme();
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  const backgroundColor = adaptable(key, colors.lunar.dark130, colors.greyscale.white);
  const borderColor = adaptable(key, colors.lunar.dark230, colors.greyscale.grey910);
  const active = adaptable(key, colors.lunar.dark230, colors.greyscale.grey950);

  useEffect(() => {
    list.current?.scrollTo({ y: Math.max(0, (activeIndex - 2) * ROW), animated: false });
  }, [activeIndex]);

  if (items.length === 0) return null;
  return (
    <View {...keepFocus} testID="SUGGESTIONS" style={[$box, { backgroundColor, borderColor }, style]}>
      <ScrollView ref={list} keyboardShouldPersistTaps="always" showsVerticalScrollIndicator={false}>
        {items.map((item, index) => renderRow(item, [$row, index === activeIndex && { backgroundColor: active }]))}
      </ScrollView>
    </View>
  );
}

/** The browser would take the focus from the text field. */
const keepFocus = { onMouseDown: (event: { preventDefault: () => void }) => event.preventDefault() };
const $box: ViewStyle = {
  position: 'absolute',
  left: 0,
  right: 0,
  bottom: '100%',
  zIndex: 10,
  maxWidth: 440,
  maxHeight: NOTE_MAX_SUGGESTIONS_HEIGHT,
  borderWidth: 1,
  borderRadius: borders.md,
  overflow: 'hidden',
  boxShadow: '0 -4px 16px rgba(0,0,0,0.12)',
};
const $row: ViewStyle = { height: ROW, paddingHorizontal: 12 };
