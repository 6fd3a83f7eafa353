import { type ReactNode, useLayoutEffect, useRef } from 'react';
import { type HostInstance, View, type ViewStyle } from 'react-native';
import { setInert } from '@/platform/inert';

/**
 * Hides its children without unmounting them. If another text field takes the place
 * of a hidden one, the phone's keyboard stays open.
 */
export function Hideable({ isShown, children }: { isShown: boolean; children: ReactNode }) {
  const view = useRef<HostInstance>(null);
  useLayoutEffect(() => setInert(view.current, !isShown), [isShown]);
  return (
    <View ref={view} aria-hidden={!isShown} style={!isShown && $hidden}>
      {children}
    </View>
  );
}

const $hidden: ViewStyle = { position: 'absolute', left: 0, right: 0, opacity: 0, pointerEvents: 'none', zIndex: -1 };
