import { findBestLanguage, forceRightToLeft } from '@/platform/locales';
import { i18n } from './i18n';

export const supportedLanguages = ['de', 'en', 'fr', 'es', 'it', 'pt'];

/** Speaks the first language of the device that has texts, else German: nobody who is signed in has chosen another. */
export async function speakDeviceLanguage(): Promise<void> {
  const { languageTag, isRTL } = findBestLanguage(supportedLanguages) ?? { languageTag: 'de', isRTL: false };
  forceRightToLeft(isRTL);
  try {
    await i18n.changeLocale(languageTag);
  } catch {
    await i18n.changeLocale('de').catch(() => {
      // The browser could fetch no texts: the app starts without instead of not at all, and asks again for the person's.
    });
  }
}

let start: Promise<void> | undefined;
let isDone = false;

/** Once for the whole process: whoever asks later keeps the language chosen meanwhile. */
export function initializeLocalizationService(): Promise<void> {
  start ??= speakDeviceLanguage().then(() => {
    isDone = true;
  });
  return start;
}

export const isLocalizationInitialized = () => isDone;
