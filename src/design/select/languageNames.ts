import type { Language } from '@/i18n/initializeLocalizationService';

const names: Record<string, string> = {
  de: 'Deutsch',
  en: 'English',
  us: 'English',
  gb: 'English',
  fr: 'Français',
  es: 'Español',
  it: 'Italiano',
  pt: 'Português',
} satisfies Record<Language | 'us' | 'gb', string>;

/** A language's name in that language, by the code of the language or of its flag. */
export const getLanguageNameByCountryCode = (code = 'de'): string | undefined => names[code.toLowerCase()];
