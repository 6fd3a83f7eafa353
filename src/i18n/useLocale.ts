import { useSyncExternalStore } from 'react';
import { i18n } from './i18n';

/**
 * The current language, for components. They must not read `i18n.locale`,
 * because the React compiler would keep its first value.
 */
export const useLocale = () => useSyncExternalStore(i18n.onChange, () => i18n.locale);
