import { useLocale } from '@/i18n/useLocale';

/** For titles: English writes each word with a capital letter, the other languages do not. */
export const useTitleCase = (): 'capitalize' | 'default' => (useLocale().startsWith('en') ? 'capitalize' : 'default');
