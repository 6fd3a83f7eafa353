import type { TranslationTable } from '../types';

/** German is the fallback and always there. Every other language is one module, loaded when somebody reads it. */
export const tableLoaders: Readonly<Record<string, () => Promise<TranslationTable>>> = {
  en: async () => (await import('./en')).en,
  fr: async () => (await import('./fr')).fr,
  es: async () => (await import('./es')).es,
  it: async () => (await import('./it')).it,
  pt: async () => (await import('./pt')).pt,
};
