/*
 * Gives a colour scheme's translated name; only the chosen scheme's text function is called.
 */
import { type ThemeScheme, themes } from '@/design/theme/themes';
import type { Translator } from '@/i18n/Translator';

export const getThemeName = ({ theme }: Translator, scheme: ThemeScheme) =>
  ({ [themes.light]: theme.light, [themes.dark]: theme.dark, [themes.system]: theme.system })[scheme]();
