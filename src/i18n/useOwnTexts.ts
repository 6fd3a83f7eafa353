import { useLanguage } from './useLanguage';

/** For texts that a component brings along: the ones in the current language, or else the German ones. */
export const useOwnTexts = <Texts>(texts: Record<string, Texts> & { de: Texts }): Texts =>
  texts[useLanguage()] ?? texts.de;
