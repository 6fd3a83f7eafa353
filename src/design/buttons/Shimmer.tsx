/*
 * Slides a gradient across a box of the same base colour, over and over. The gradient begins and
 * ends in `color`, so that only its middle stands out and no edge shows.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Motion } from '../motion/Motion';

type Props = { color: string; highlight: string; style?: StyleProp<ViewStyle> };

/** A block with a highlight that moves across it, shown while something loads. */
export function Shimmer({ color, highlight, style }: Props) {
  return (
    <View aria-hidden style={[$box, { backgroundColor: color }, style]}>
      <Motion style={[$band, $pass]}>
        <LinearGradient colors={[color, highlight, color]} start={$left} end={$right} style={$band} />
      </Motion>
    </View>
  );
}

const $left = { x: 0, y: 0.5 };
const $right = { x: 1, y: 0.5 };
/**
 * Without the clipping, the band would be visible beside the box.
 */
const $box: ViewStyle = { overflow: 'hidden' };
const $band: ViewStyle = { width: '100%', height: '100%' };
/**
 * At -100% and 100% the band lies just outside the box, so the jump back to the start is not seen.
 */
const $pass = {
  animationName: { from: { transform: 'translateX(-100%)' }, to: { transform: 'translateX(100%)' } },
  animationDuration: 1200,
  animationIterationCount: 'infinite' as const,
  animationTimingFunction: 'linear' as const,
};
