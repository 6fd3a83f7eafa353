import { type PropsWithChildren, useEffect } from 'react';
import Animated, { useAnimatedStyle, useSharedValue, withSequence, withSpring } from 'react-native-reanimated';
import type { TabRoute } from '@/core/navigation/types';
import { useTabPressLogger } from './useTabPressLogger';

/** Animates its children when they appear and whenever the tab is pressed. */
export function TabBarBounce({ id, children }: PropsWithChildren<{ id: TabRoute }>) {
  const presses = useTabPressLogger(id);
  const scale = useSharedValue(1);
  const $scaled = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));

  // biome-ignore lint/correctness/useExhaustiveDependencies: every press is a reason
  useEffect(() => {
    scale.set(withSequence(withSpring(0.9), withSpring(1)));
  }, [presses, scale]);

  return <Animated.View style={$scaled}>{children}</Animated.View>;
}
