import { languageOf } from './i18n';
import { useLocale } from './useLocale';

/** The current language without its country: "de", also for "de-AT". */
export const useLanguage = () => languageOf(useLocale());
