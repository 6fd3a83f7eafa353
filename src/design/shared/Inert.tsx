import { type ReactNode, useLayoutEffect, useRef } from 'react';
import { type HostInstance, View, type ViewStyle } from 'react-native';
import { setInert } from '@/platform/inert';

/** Only shows its content: its controls react neither to touches nor to the keyboard, and screen readers skip them. */
export function Inert({ children }: { children: ReactNode }) {
  const view = useRef<HostInstance>(null);
  useLayoutEffect(() => setInert(view.current, true), []);
  return (
    <View ref={view} importantForAccessibility="no-hide-descendants" accessibilityElementsHidden style={$untouchable}>
      {children}
    </View>
  );
}

const $untouchable: ViewStyle = { pointerEvents: 'none' };
