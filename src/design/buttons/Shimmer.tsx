import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withRepeat, withTiming } from 'react-native-reanimated';

type Props = { color: string; highlight: string; style?: StyleProp<ViewStyle> };

/** A block in the base colour with a highlight that passes over it, for as long as something loads. */
export function Shimmer({ color, highlight, style }: Props) {
  const [width, setWidth] = useState(0);
  const progress = useSharedValue(0);

  useEffect(() => {
    progress.value = withRepeat(withTiming(1, { duration: 1200, easing: Easing.linear }), -1);
  }, [progress]);

  const $pass = useAnimatedStyle(() => ({ transform: [{ translateX: (progress.value * 2 - 1) * width }] }), [width]);
  return (
    <View
      aria-hidden
      onLayout={(event) => setWidth(event.nativeEvent.layout.width)}
      style={[$box, { backgroundColor: color }, style]}
    >
      <Animated.View style={[$band, $pass]}>
        <LinearGradient colors={[color, highlight, color]} start={$left} end={$right} style={$band} />
      </Animated.View>
    </View>
  );
}

const $left = { x: 0, y: 0.5 };
const $right = { x: 1, y: 0.5 };
const $box: ViewStyle = { overflow: 'hidden' };
const $band: ViewStyle = { width: '100%', height: '100%' };
