import { i18n, languageOf } from './i18n';
import type { Language } from './initializeLocalizationService';
import { useLocale } from './useLocale';

/** A few texts that a single module needs, beside its code. The texts of the screens stand in `tables/`. */
type OwnTexts<Texts> = Record<Language, Texts>;

/** The texts in the current language, or else the German ones. */
export function getOwnTexts<Texts>(texts: OwnTexts<Texts>, locale = i18n.locale): Texts {
  const byLanguage: Record<string, Texts | undefined> = texts;
  return byLanguage[languageOf(locale)] ?? texts.de;
}

export const useOwnTexts = <Texts>(texts: OwnTexts<Texts>): Texts => getOwnTexts(texts, useLocale());
