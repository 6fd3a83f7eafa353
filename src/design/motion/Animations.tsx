/*
 * Wraps content in animated views: one turns when a prop changes, the other slides while it is
 * mounted or removed.
 */
import type { ReactNode } from 'react';
import Animated, { SlideInDown, SlideOutDown, useAnimatedStyle, withTiming } from 'react-native-reanimated';

type Content = { children?: ReactNode };

/** Turns its content a quarter to the left while active. */
function Rotation({ children, isActive = false }: Content & { isActive?: boolean }) {
  const target = isActive ? -90 : 0;
  // `target` must be in the list, so that a change of `isActive` starts a new turn.
  const $turned = useAnimatedStyle(() => ({ transform: [{ rotate: withTiming(`${target}deg`) }] }), [target]);
  return <Animated.View style={$turned}>{children}</Animated.View>;
}

const SlideVertical = ({ children }: Content) => (
  <Animated.View entering={SlideInDown.duration(350)} exiting={SlideOutDown.duration(300)}>
    {children}
  </Animated.View>
);

export const Animations = { Rotation, SlideVertical };
