import { findBestLanguage, forceRightToLeft } from '@/platform/locales';
import { i18n } from './i18n';

export const supportedLanguages = ['de', 'en', 'fr', 'es', 'it', 'pt'];

/** Starts in the first language of the device that has texts, else in German. */
export async function initializeLocalizationService(): Promise<void> {
  const { languageTag, isRTL } = findBestLanguage(supportedLanguages) ?? { languageTag: 'de', isRTL: false };
  forceRightToLeft(isRTL);
  try {
    await i18n.changeLocale(languageTag);
  } catch {
    // The browser could not fetch the texts: the app starts with the German ones instead of not at all.
  }
}
