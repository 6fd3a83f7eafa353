import { useSyncExternalStore } from 'react';
import { i18n } from './i18n';

/** The language of the texts while drawing: `i18n.locale` read there is remembered and misses a change. */
export const useLocale = () => useSyncExternalStore(i18n.onChange, () => i18n.locale);
