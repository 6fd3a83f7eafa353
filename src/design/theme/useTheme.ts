/*
 * Gives components the whole theme state, of which the layouts read `key`.
 */
import { useThemeStore } from './themeStore';

export const useTheme = () => useThemeStore();
