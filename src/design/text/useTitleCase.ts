import { useLocale } from '@/i18n/useLocale';

/** For captions: English writes each of their words with a capital letter, the other languages do not. */
export const useTitleCase = (): 'capitalize' | 'default' => (useLocale().startsWith('en') ? 'capitalize' : 'default');
