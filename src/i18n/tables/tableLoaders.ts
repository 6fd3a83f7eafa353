import type { Language } from '../initializeLocalizationService';
import type { TranslationTable } from '../types';

type Load = () => Promise<TranslationTable>;

/** Each language is a separate module that is loaded when it is needed. */
export const tableLoaders: Readonly<Record<string, Load>> = {
  de: async () => (await import('./de')).de,
  en: async () => (await import('./en')).en,
  fr: async () => (await import('./fr')).fr,
  es: async () => (await import('./es')).es,
  it: async () => (await import('./it')).it,
  pt: async () => (await import('./pt')).pt,
} satisfies Record<Language, Load>;
