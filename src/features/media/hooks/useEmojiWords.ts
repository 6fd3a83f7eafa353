import { useEffect, useState } from 'react';
import { loadPatiently } from '@/core/helpers/loadPatiently';
import type { Language } from '@/i18n/initializeLocalizationService';
import { useLanguage } from '@/i18n/useLanguage';
import type { EmojiWords } from '@/model/emoji';

type Load = () => Promise<{ words: EmojiWords }>;

// Loaded only when the emoji picker opens, and only for the app's language.
const loadEnglish: Load = () => import('@/i18n/emojiWords/en');
const loadGerman: Load = () => import('@/i18n/emojiWords/de');
const loaders: Record<string, Load> = {
  de: loadGerman,
  en: loadEnglish,
  es: () => import('@/i18n/emojiWords/es'),
  fr: () => import('@/i18n/emojiWords/fr'),
  it: () => import('@/i18n/emojiWords/it'),
  pt: () => import('@/i18n/emojiWords/pt'),
} satisfies Record<Language, Load>;

/** The words of a language, followed by the English ones: many people search in English whatever they speak. */
async function loadWords(language: string): Promise<EmojiWords> {
  const [{ words }, english] = await Promise.all([(loaders[language] ?? loadGerman)(), loadEnglish()]);
  if (words === english.words) return words;
  return Object.fromEntries(Object.entries(words).map(([char, own]) => [char, `${own}; ${english.words[char]}`]));
}

/** The names of the emoji in the app's language, with words for the search. `undefined` until they have loaded. */
export function useEmojiWords(): EmojiWords | undefined {
  const language = useLanguage();
  const [words, setWords] = useState<EmojiWords>();
  useEffect(() => {
    let isCurrent = true;
    void loadPatiently(() => loadWords(language)).then((loaded) => isCurrent && setWords(loaded));
    return () => {
      isCurrent = false;
    };
  }, [language]);
  return words;
}
