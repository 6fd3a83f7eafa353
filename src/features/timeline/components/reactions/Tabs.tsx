/*
 * Draws a horizontal row of pressable tabs while the parent holds the chosen index. Layout events
 * store the width of the bar and the place of a tab in refs, which the effect reads when the index
 * changes. A press only reports its position through `setIndex`; the look and the scrolling follow
 * once the parent passes the new index.
 */
import { type ComponentRef, useEffect, useRef } from 'react';
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import { haptic } from '@/core/helpers/haptic';
import { Press } from '@/design/buttons/Press';
import { Text } from '@/design/text/Text';
import { text } from '@/design/text/text';
import { borders } from '@/design/theme/borders';
import { colors } from '@/design/theme/colors';
import { deepMemo } from '@/design/theme/deepMemo';
import { weights } from '@/design/theme/typography';
import { useColours } from '@/design/theme/useColours';

type Props = {
  routes: { key: string; title: string }[];
  index?: number;
  setIndex?: (index: number) => void;
  style?: StyleProp<ViewStyle>;
};

/** One tab for each emoji, and one for all. The chosen tab scrolls to the middle. */
export const Tabs = deepMemo(function Tabs({ routes, index = 0, setIndex, style }: Props) {
  const { accent, ink: plain, line } = useColours();
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  // Refs instead of state, so that measuring causes no further render. The keys are positions, not
  // route keys, because the effect looks a place up by `index`.
  const places = useRef<Record<number, { x: number; width: number }>>({});
  const width = useRef(0);

  useEffect(() => {
    const place = places.current[index];
    // A tab at 300 that is 80 wide, in a bar of 360, gives 300 + 40 - 180 = 160. Without a
    // measured place there is nothing to calculate with, so no scroll happens.
    if (place) list.current?.scrollTo({ x: place.x + place.width / 2 - width.current / 2, animated: true });
  }, [index]);

  return (
    <View
      onLayout={({ nativeEvent }) => {
        width.current = nativeEvent.layout.width;
      }}
      style={style ?? $bar}
    >
      <ScrollView ref={list} horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={$tabs}>
        {routes.map(({ key: name, title }, position) => {
          const isActive = position === index;
          return (
            <Press
              key={name}
              role="tab"
              selected={isActive}
              feedback="dim"
              onPress={() => {
                haptic.light();
                setIndex?.(position);
              }}
              onLayout={({ nativeEvent }) => {
                places.current[position] = nativeEvent.layout;
              }}
              style={[$tab, { borderColor: isActive ? accent : line }, isActive && { backgroundColor: accent }]}
            >
              <Text
                text={title}
                style={[
                  text.searchChip,
                  { color: isActive ? colors.text.primary : plain },
                  isActive && { fontWeight: weights.semiBold },
                ]}
              />
            </Press>
          );
        })}
      </ScrollView>
    </View>
  );
});

const $bar: ViewStyle = { width: '100%' };
const $tabs: ViewStyle = { gap: 8, paddingHorizontal: 16, paddingVertical: 12 };
const $tab: ViewStyle = { borderWidth: 1, borderRadius: borders.massive, paddingHorizontal: 12, paddingVertical: 8 };
