import { DefaultTheme, type Theme } from '@react-navigation/native';
import { useEffect } from 'react';
import { adaptable } from '@/design/theme/adaptable';
import { useTheme } from '@/design/theme/useTheme';
import { setStatusBarStyle } from '@/platform/statusBar';

/**
 * Applies the theme to what the app does not draw itself: the background
 * behind all screens and the system's status bar.
 */
export function useGlobalStyleRules() {
  const { theme, key, isDarkMode } = useTheme();
  const { colors } = theme;

  useEffect(() => setStatusBarStyle(isDarkMode ? 'light-content' : 'dark-content'), [isDarkMode]);

  const navigationMokTheme: Theme = {
    ...DefaultTheme,
    dark: isDarkMode,
    colors: { ...DefaultTheme.colors, background: adaptable(key, colors.lunar.dark60, colors.greyscale.white) },
  };
  return { colors, isDarkMode, navigationMokTheme };
}
