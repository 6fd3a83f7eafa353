import { DefaultTheme, type Theme } from '@react-navigation/native';
import { useEffect } from 'react';
import { useColours } from '@/design/theme/useColours';
import { useTheme } from '@/design/theme/useTheme';
import { setStatusBarStyle } from '@/platform/statusBar';

/** Sets the colours of the system's status bar, and returns the navigators' theme, with the background of all screens. */
export function useGlobalStyleRules(): Theme {
  const { isDarkMode } = useTheme();
  const { ground: background } = useColours();

  useEffect(() => setStatusBarStyle(isDarkMode ? 'light-content' : 'dark-content'), [isDarkMode]);

  return { ...DefaultTheme, dark: isDarkMode, colors: { ...DefaultTheme.colors, background } };
}
