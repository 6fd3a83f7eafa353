import { useEffect, useState } from 'react';
import { loadPatiently } from '@/core/helpers/loadPatiently';
import { useLocale } from '@/i18n/useLocale';
import type { EmojiWords } from '@/model/emoji';

type Load = () => Promise<{ words: EmojiWords }>;

// Only one of them is fetched, and only for whoever opens the keyboard.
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

/** What the emoji are called in the language of the app. Empty until it is there. */
export function useEmojiWords(): EmojiWords {
  const [language = ''] = useLocale().split('-');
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
