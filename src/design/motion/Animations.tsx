import type { ReactNode } from 'react';
import Animated, {
  FadeIn,
  FadeInDown,
  FadeOut,
  FadeOutUp,
  LinearTransition,
  SlideInDown,
  SlideOutDown,
  useAnimatedStyle,
  withTiming,
} from 'react-native-reanimated';
import { ZoomEntrance } from './ZoomEntrance';

type Content = { children?: ReactNode };
type Timing = Content & { duration?: number; exitDuration?: number };
type ListTiming = { index?: number; maxEnterDelay?: number; maxExitDelay?: number };

function Fade({ children, duration = 200, exitDuration = duration }: Timing) {
  return (
    <Animated.View entering={FadeIn.duration(duration)} exiting={FadeOut.duration(exitDuration)}>
      {children}
    </Animated.View>
  );
}

/**
 * Rows appear one after another, `step` milliseconds apart. The delay is limited
 * to `cap`, so that long lists do not take too long.
 */
const delay = (index: number, step: number, cap: number) => Math.min(index * step, cap);

function ListFade({
  children,
  duration = 200,
  exitDuration = duration,
  index = 0,
  maxEnterDelay = 500,
  maxExitDelay = 500,
}: Timing & ListTiming) {
  return (
    <Animated.View
      entering={FadeInDown.duration(duration).delay(delay(index, 30, maxEnterDelay))}
      exiting={FadeOut.duration(exitDuration).delay(delay(index, 30, maxExitDelay))}
    >
      {children}
    </Animated.View>
  );
}

function StagingFade({
  children,
  enterDuration = 250,
  exitDuration = 150,
  index = 0,
  maxEnterDelay = 500,
  maxExitDelay = 350,
}: Content & ListTiming & { enterDuration?: number; exitDuration?: number }) {
  return (
    <Animated.View
      entering={FadeInDown.duration(enterDuration).delay(delay(index, 30, maxEnterDelay))}
      exiting={FadeOutUp.duration(exitDuration).delay(delay(index, 15, maxExitDelay))}
      layout={LinearTransition.duration(200)}
    >
      {children}
    </Animated.View>
  );
}

function Rotation({ children, isActive = false, angle = 0 }: Content & { isActive?: boolean; angle?: number }) {
  const target = isActive ? angle : 0;
  const $turned = useAnimatedStyle(() => ({ transform: [{ rotate: withTiming(`${target}deg`) }] }), [target]);
  return <Animated.View style={$turned}>{children}</Animated.View>;
}

export function SlideVertical({
  children,
  enterDuration = 350,
  exitDuration = 300,
}: Content & { enterDuration?: number; exitDuration?: number }) {
  return (
    <Animated.View entering={SlideInDown.duration(enterDuration)} exiting={SlideOutDown.duration(exitDuration)}>
      {children}
    </Animated.View>
  );
}

export const Animations = { Fade, ListFade, StagingFade, Rotation, SlideVertical, ZoomEntrance };
