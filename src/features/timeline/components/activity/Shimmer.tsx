/*
 * Sweeps a gradient strip across a thin track, one timed pass after another, while loading lasts.
 * A timer set for the length of a pass decides at its end whether to start the next one or to fade
 * out with a flash. The latest loading state is kept in a ref, which the timer reads when it
 * fires. Both effects share that timer.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useRef } from 'react';
import { useWindowDimensions, View, type ViewStyle } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withSequence, withTiming } from 'react-native-reanimated';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { useTheme } from '@/design/theme/useTheme';

/** In ms. The duration of one pass. */
const SWEEP = 1000;
const linear = { easing: Easing.linear };
const stops = [
  colors.primary.primary740,
  'rgba(69,194,255,0.74)',
  '#45C2FF66',
  '#1FB6FF14',
  'rgba(31,182,255,0.01)',
] as const;

/** The thin bar below the header, animated while something loads. The animation always finishes its last pass. */
export function Shimmer({ isLoading }: { isLoading: boolean }) {
  const { key } = useTheme();
  // The offset is multiplied by this width: on a window 400 wide the strip moves from -400 to 400.
  const { width } = useWindowDimensions();
  /** -1: to the left of the bar. 1: to the right of it. */
  const offset = useSharedValue(-1);
  const opacity = useSharedValue(1);
  const flash = useSharedValue(0);
  // A ref, because the timer's callback would otherwise see the value from the render that started
  // the pass.
  const isStillLoading = useRef(isLoading);
  const pass = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    const runFade = () => {
      opacity.set(withTiming(0, { duration: 500, ...linear }));
      flash.set(withSequence(withTiming(0.7, { duration: 1000 }), withTiming(0, { duration: 1000 })));
    };
    const runShimmer = () => {
      // Loading can start again during a pass; without this, two chains of timers would run side
      // by side.
      clearTimeout(pass.current);
      opacity.set(1);
      // The step of 0 ms puts the strip back at the left before it moves.
      offset.set(withSequence(withTiming(-1, { duration: 0 }), withTiming(1, { duration: SWEEP, ...linear })));
      pass.current = setTimeout(() => (isStillLoading.current ? runShimmer() : runFade()), SWEEP);
    };
    // Set before a pass starts, and also when loading ends: if that happens 300 ms into a pass,
    // the timer finds false 700 ms later and fades.
    isStillLoading.current = isLoading;
    if (isLoading) runShimmer();
  }, [isLoading, offset, opacity, flash]);
  // Kept apart from the effect above, whose cleanup would also run when loading ends and cancel
  // the last pass.
  useEffect(() => () => clearTimeout(pass.current), []);

  const $moved = useAnimatedStyle(
    () => ({ opacity: opacity.get(), transform: [{ translateX: offset.get() * width }] }),
    [width],
  );
  const $flash = useAnimatedStyle(() => ({ opacity: flash.get() }), []);
  return (
    <View
      aria-hidden
      style={[$track, { backgroundColor: adaptable(key, colors.lunar.dark150, colors.greyscale.grey930) }]}
    >
      <Animated.View style={[$strip, $moved]}>
        <LinearGradient colors={stops} start={$head} end={$tail} style={$fill} />
      </Animated.View>
      {!isLoading && <Animated.View style={[$fill, $light, $flash]} />}
    </View>
  );
}

/**
 * The gradient runs from right to left, so its first colour leads the sweep and the nearly
 * transparent one trails.
 */
const $head = { x: 1, y: 0.5 };
const $tail = { x: 0, y: 0.5 };
const $track: ViewStyle = { height: 2, width: '100%', overflow: 'hidden' };
const $strip: ViewStyle = { width: '100%', height: '100%' };
const $fill: ViewStyle = { position: 'absolute', left: 0, right: 0, top: 0, bottom: 0 };
const $light: ViewStyle = { backgroundColor: colors.primary.primary740 };
