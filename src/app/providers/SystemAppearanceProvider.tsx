import { type PropsWithChildren, useEffect } from 'react';
import { Appearance } from 'react-native';
import { throttle } from '@/core/helpers/throttle';
import { useTheme } from '@/design/theme/useTheme';
import { switchThemeWithFade } from '@/platform/themeSwitch';

/** Updates the theme when the system changes between light and dark. */
export function SystemAppearanceProvider({ children }: PropsWithChildren) {
  const { sync } = useTheme();

  useEffect(() => {
    // The system may have changed since the theme was prepared.
    sync(Appearance.getColorScheme());
    const follow = throttle(() => {
      const scheme = Appearance.getColorScheme();
      if (scheme) switchThemeWithFade(() => sync(scheme), 250);
    }, 1000);
    const subscription = Appearance.addChangeListener(follow);
    return () => subscription.remove();
  }, [sync]);

  return children;
}
