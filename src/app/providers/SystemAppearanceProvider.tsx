import { type PropsWithChildren, useEffect } from 'react';
import { Appearance } from 'react-native';
import { sleep } from '@/core/helpers/sleep';
import { throttle } from '@/core/helpers/throttle';
import { useTheme } from '@/design/theme/useTheme';
import { switchThemeWithFade } from '@/platform/themeSwitch';

/** Updates the theme when the system changes between light and dark. */
export function SystemAppearanceProvider({ children }: PropsWithChildren) {
  const { sync } = useTheme();

  useEffect(() => {
    void sleep(150).then(() => sync(Appearance.getColorScheme()));
  }, [sync]);

  useEffect(() => {
    const follow = throttle(() => {
      const scheme = Appearance.getColorScheme();
      if (scheme) switchThemeWithFade(() => sync(scheme), 250);
    }, 1000);
    const subscription = Appearance.addChangeListener(follow);
    return () => subscription.remove();
  }, [sync]);

  return children;
}
