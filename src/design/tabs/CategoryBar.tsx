/*
 * Shows titles as a row of chips and reports the position of a pressed one. The parent owns the
 * index and passes the new one back, which changes the colours. The row and its chips record their
 * layout, and an effect uses these measurements to scroll the chosen chip towards the middle when
 * the index or the width of the row changes.
 */
import { type ComponentRef, useEffect, useRef, useState } from 'react';
import { ScrollView, type TextStyle, type ViewStyle } from 'react-native';
import { haptic } from '@/core/helpers/haptic';
import { Press } from '../buttons/Press';
import { Chip } from '../shared/Chip';
import { onShownLayout } from '../shared/onShownLayout';
import { text } from '../text/textStyles';
import { adaptable } from '../theme/adaptable';
import { borders } from '../theme/borders';
import { colors } from '../theme/colors';
import { typography } from '../theme/typography';
import { useColours } from '../theme/useColours';
import { useTheme } from '../theme/useTheme';

type Props = {
  /** The titles. */
  routes: readonly string[];
  index: number;
  onIndexChange: (index: number) => void;
  isCentered: boolean;
};

/** A row of chips, one of which is chosen. It scrolls if they do not fit. */
export function CategoryBar({ routes, index, onIndexChange, isCentered }: Props) {
  const { key } = useTheme();
  const { accent } = useColours();
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  const [width, setWidth] = useState(0);
  // Kept in a ref, because a measured chip needs no new render. An entry has the same position as
  // its title in routes and is missing until that chip has been laid out.
  const places = useRef<{ x: number; width: number }[]>([]);

  // The width is 0 until the row is laid out, and nothing scrolls before that. Setting it runs the
  // effect again, so a chip chosen from the start is also brought into view.
  useEffect(() => {
    const place = places.current[index];
    // Puts the middle of the chip at the middle of the row. A chip of width 80 at 300 in a row of
    // 360 gives 300 + (80 - 360) / 2 = 160. Near the start the result is negative and becomes 0.
    if (place && width) list.current?.scrollTo({ x: Math.max(0, place.x + (place.width - width) / 2), animated: true });
  }, [index, width]);

  const $active = { backgroundColor: accent, borderColor: accent };
  const $idle = adaptable(
    key,
    { backgroundColor: colors.lunar.dark150, borderColor: colors.lunar.dark150 },
    { backgroundColor: 'transparent', borderColor: colors.greyscale.grey870 },
  );
  const idleColor = adaptable(key, colors.text.primary, colors.lightmode.text.grey);
  const press = (position: number) =>
    // Wait until the press is visible, because drawing another page can take longer than a frame.
    requestAnimationFrame(() => {
      haptic.light();
      onIndexChange(position);
    });
  return (
    <ScrollView
      ref={list}
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      onLayout={onShownLayout((layout) => setWidth(layout.width))}
      style={$bar}
      contentContainerStyle={[$content, isCentered && $centered]}
    >
      {routes.map((title, position) => {
        const isActive = position === index;
        return (
          <Press
            // biome-ignore lint/suspicious/noArrayIndexKey: a chip keeps the focus when the count in its title changes
            key={position}
            role="tab"
            feedback="shrink"
            selected={isActive}
            onPress={() => press(position)}
            onLayout={onShownLayout((layout) => {
              places.current[position] = layout;
            })}
          >
            <Chip
              title={title}
              style={[$chip, isActive ? $active : $idle]}
              textStyle={[text.searchChip, isActive ? $activeTitle : [$title, { color: idleColor }]]}
            />
          </Press>
        );
      })}
    </ScrollView>
  );
}

/**
 * A ScrollView grows by default and would take the free height of a column around it.
 */
const $bar: ViewStyle = { flexGrow: 0 };
const $content: ViewStyle = { gap: 8, paddingHorizontal: 16 };
/**
 * The content must grow to the width of the row, or there would be no free space in which to
 * centre the chips.
 */
const $centered: ViewStyle = { flexGrow: 1, justifyContent: 'center' };
const $chip: ViewStyle = {
  height: 33,
  justifyContent: 'center',
  paddingHorizontal: 6,
  borderWidth: 1,
  borderRadius: borders.lg * 2,
};
const $title: TextStyle = { fontWeight: typography.weights.medium };
const $activeTitle: TextStyle = { fontWeight: typography.weights.semiBold, color: colors.text.primary };
