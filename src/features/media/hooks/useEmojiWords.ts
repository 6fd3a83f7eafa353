import { useEffect, useState } from 'react';
import { loadPatiently } from '@/core/helpers/loadPatiently';
import { useLanguage } from '@/i18n/useLanguage';
import type { EmojiWords } from '@/model/emoji';

type Load = () => Promise<{ words: EmojiWords }>;

// Loaded only when the emoji picker opens, and only for the app's language.
const loadGerman: Load = () => import('@/i18n/emojiWords/de');
const loaders: Record<string, Load> = {
  de: loadGerman,
  en: () => import('@/i18n/emojiWords/en'),
  es: () => import('@/i18n/emojiWords/es'),
  fr: () => import('@/i18n/emojiWords/fr'),
  it: () => import('@/i18n/emojiWords/it'),
  pt: () => import('@/i18n/emojiWords/pt'),
};

const NONE: EmojiWords = {};

/** The names of the emoji in the app's language. Empty until they have loaded. */
export function useEmojiWords(): EmojiWords {
  const language = useLanguage();
  const [words, setWords] = useState(NONE);
  useEffect(() => {
    let isCurrent = true;
    void loadPatiently(loaders[language] ?? loadGerman).then((loaded) => isCurrent && setWords(loaded.words));
    return () => {
      isCurrent = false;
    };
  }, [language]);
  return words;
}
