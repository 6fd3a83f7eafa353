import { type PropsWithChildren, useEffect } from 'react';
import { Appearance } from 'react-native';
import { throttle } from '@/core/helpers/throttle';
import { useThemeStore } from '@/design/theme/themeStore';
import { useTheme } from '@/design/theme/useTheme';
import { switchThemeWithFade } from '@/platform/themeSwitch';

/** In ms. Systems may report one change several times. */
const REPORTS_WITHIN = 1000;
/** In ms. */
const FADE = 250;

/** Updates the theme when the system changes between light and dark. */
export function SystemAppearanceProvider({ children }: PropsWithChildren) {
  const { sync } = useTheme();

  useEffect(() => {
    // The system may have changed since the theme was prepared.
    sync(Appearance.getColorScheme());
    const follow = throttle(() => {
      const scheme = Appearance.getColorScheme();
      if (!scheme) return;
      const { isSystemMode, isDarkMode } = useThemeStore.getState();
      // Without new colours the fade would only make the app disappear for a moment.
      if (isSystemMode && isDarkMode !== (scheme === 'dark')) switchThemeWithFade(() => sync(scheme), FADE);
      else sync(scheme);
    }, REPORTS_WITHIN);
    const subscription = Appearance.addChangeListener(follow);
    return () => subscription.remove();
  }, [sync]);

  return children;
}
