import { type PropsWithChildren, useEffect, useRef } from 'react';
import { type HostInstance, View } from 'react-native';
import type { TabRoute } from '@/core/navigation/types';
import { useTabPressLogger } from './useTabPressLogger';

const BOUNCE = [{}, { transform: 'scale(0.9)' }, { transform: 'scale(1.03)' }, {}];

/** Uses a CSS animation, so that the browser needs no animation library. */
export function TabBarBounce({ id, children }: PropsWithChildren<{ id: TabRoute }>) {
  const presses = useTabPressLogger(id);
  const icon = useRef<HostInstance>(null);

  // biome-ignore lint/correctness/useExhaustiveDependencies: every press is a reason
  useEffect(() => {
    // In the browser the reference is the HTML element, which its type does not say.
    const element = icon.current as unknown as HTMLElement;
    element.animate?.(BOUNCE, { duration: 400, easing: 'ease-in-out' });
  }, [presses]);

  return <View ref={icon}>{children}</View>;
}
