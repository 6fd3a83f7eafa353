import type { ReactNode } from 'react';
import { Animated } from 'react-native';

const opacity = new Animated.Value(1);

function fadeTo(toValue: number, duration: number, then?: () => void): void {
  Animated.timing(opacity, { toValue, duration, useNativeDriver: true }).start(then);
}

/** Fades the app out, changes the colours and fades it in again. */
export function switchThemeWithFade(change: () => void, duration: number): void {
  fadeTo(0, duration / 2, () => {
    change();
    fadeTo(1, duration / 2);
  });
}

/** Must surround everything that changes its colours. */
export function ThemeFade({ children }: { children: ReactNode }): ReactNode {
  return <Animated.View style={{ flex: 1, opacity }}>{children}</Animated.View>;
}
