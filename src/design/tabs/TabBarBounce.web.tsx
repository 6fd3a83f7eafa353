import { type PropsWithChildren, useEffect, useRef } from 'react';
import { type HostInstance, View } from 'react-native';
import type { TabRoute } from '@/core/navigation/types';
import { Preset } from '../motion/Preset';
import { useTabPressLogger } from './useTabPressLogger';

const bounce = new Preset([{}, { transform: 'scale(0.9)' }, { transform: 'scale(1.03)' }, {}], { duration: 400 });

/** Uses the browser's own animations, so that no animation library is needed. */
export function TabBarBounce({ id, children }: PropsWithChildren<{ id: TabRoute }>) {
  const presses = useTabPressLogger(id);
  const icon = useRef<HostInstance>(null);

  // biome-ignore lint/correctness/useExhaustiveDependencies: every press is a reason
  useEffect(() => {
    // In the browser the reference is the HTML element, which its type does not say.
    bounce.play(icon.current as unknown as HTMLElement);
  }, [presses]);

  return <View ref={icon}>{children}</View>;
}
