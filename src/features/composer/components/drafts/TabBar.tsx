/*
 * Draws a row of tabs and slides one line below them to the chosen tab. Each tab reports its
 * measured place, which the bar keeps by position; the line takes its offset and width from the
 * entry at `index`. The bar does not hold the choice itself: a press only calls `onIndexChange`,
 * and the line moves when the parent passes the new index.
 */
import { useState } from 'react';
import { type LayoutRectangle, type TextStyle, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { withHaptic } from '@/core/helpers/withHaptic';
import { Press } from '@/design/buttons/Press';
import { onShownLayout } from '@/design/shared/onShownLayout';
import { Text } from '@/design/text/Text';
import { useColours } from '@/design/theme/useColours';

type Props = {
  routes: { key: string; title: string }[];
  index: number;
  onIndexChange: (index: number) => void;
};

/** Tabs of equal width with a line under the chosen one. */
export function TabBar({ routes, index, onIndexChange }: Props) {
  const { accent: backgroundColor, surface: borderColor } = useColours();
  // Filled tab by tab as the layouts arrive. The setter must build on the known map, because
  // several tabs can report before the next render.
  const [layoutMap, setLayoutMap] = useState<Record<number, LayoutRectangle>>({});
  // Until the chosen tab is measured the width is 0 and no line is seen. With three tabs in a bar
  // 300 wide, index 2 gives x 200 and width 100.
  const { x = 0, width = 0 } = layoutMap[index] ?? {};
  const $place = useAnimatedStyle(() => ({ width: withTiming(width), transform: [{ translateX: withTiming(x) }] }));

  return (
    <View role="tablist" style={[$bar, { borderColor }]}>
      {routes.map((route, position) => (
        <TabItem
          key={route.key}
          title={route.title}
          isActive={position === index}
          onPress={() => onIndexChange(position)}
          setLayout={(layout) => setLayoutMap((known) => ({ ...known, [position]: layout }))}
        />
      ))}
      <Animated.View style={[$indicator, { backgroundColor }, $place]} />
    </View>
  );
}

type ItemProps = {
  title: string;
  isActive: boolean;
  onPress: () => void;
  setLayout: (layout: LayoutRectangle) => void;
};

function TabItem({ title, isActive, onPress, setLayout }: ItemProps) {
  const { hint: quiet, ink: strong } = useColours();
  const press = withHaptic(onPress, 'light');
  return (
    <Press
      role="tab"
      feedback="none"
      selected={isActive}
      onPress={press}
      onLayout={onShownLayout(setLayout)}
      style={$tab}
    >
      <Text
        preset="Text sm"
        weight={isActive ? 'semiBold' : 'medium'}
        numberOfLines={1}
        text={title}
        color={isActive ? strong : quiet}
        style={$title}
      />
    </Press>
  );
}

const $bar: ViewStyle = { flexDirection: 'row', borderBottomWidth: 1 };
const $tab: ViewStyle = {
  flex: 1,
  height: 44,
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  gap: 6,
};
/**
 * Lets a long title shrink to its tab, where it is cut to one line.
 */
const $title: TextStyle = { flexShrink: 1 };
/**
 * `left: 0` makes the offset equal to the tab's x within the bar. With `bottom: -1` the line, 2
 * high, covers the bar's border of 1 and rises 1 above it.
 */
const $indicator: ViewStyle = { position: 'absolute', left: 0, bottom: -1, height: 2, borderRadius: 1 };
