import type { ReactNode } from 'react';
import Animated, { SlideInUp, SlideOutUp } from 'react-native-reanimated';

type Props = { children?: ReactNode; enterDuration?: number; exitDuration?: number };

/** Comes in from above, and leaves the same way. */
export function SlideInUpVertical({ children, enterDuration = 350, exitDuration = 300 }: Props) {
  return (
    <Animated.View entering={SlideInUp.duration(enterDuration)} exiting={SlideOutUp.duration(exitDuration)}>
      {children}
    </Animated.View>
  );
}
