import { findBestLanguage, forceRightToLeft } from '@/platform/findBestLanguage';
import { i18n } from './i18n';

export const supportedLanguages = ['de', 'en', 'fr', 'es', 'it', 'pt'] as const;

/** When a language is added above, the type checker names each place that has to know it. */
export type Language = (typeof supportedLanguages)[number];

/**
 * Uses the first of the device's languages that has texts, or German. For when nobody is signed in, since a user's
 * profile contains their own language.
 */
export async function speakDeviceLanguage(): Promise<void> {
  const { languageTag, isRTL } = findBestLanguage(supportedLanguages) ?? { languageTag: 'de', isRTL: false };
  forceRightToLeft(isRTL);
  try {
    await i18n.changeLocale(languageTag);
  } catch {
    await i18n.changeLocale('de').catch(() => {
      // The browser could not load the texts. The app starts all the same and
      // loads the texts of the user's language later.
    });
  }
}

let start: Promise<void> | undefined;
let isDone = false;

/** Runs once in a process. Later calls keep a language that was chosen in the meantime. */
export function initializeLocalizationService(): Promise<void> {
  start ??= speakDeviceLanguage().then(() => {
    isDone = true;
  });
  return start;
}

export const isLocalizationInitialized = () => isDone;
