import { i18n, languageOf } from './i18n';
import { useLocale } from './useLocale';

/** Texts that a module brings along, by language. */
type OwnTexts<Texts> = Record<string, Texts> & { de: Texts };

/** The texts in the current language, or else the German ones. */
export const getOwnTexts = <Texts>(texts: OwnTexts<Texts>, locale = i18n.locale): Texts =>
  texts[languageOf(locale)] ?? texts.de;

export const useOwnTexts = <Texts>(texts: OwnTexts<Texts>): Texts => getOwnTexts(texts, useLocale());
