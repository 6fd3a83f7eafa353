import { i18n } from './i18n';
import { Translator } from './Translator';

/** For code outside screens. While drawing use `useLocalization`, or the text misses a change of language. */
export const getTranslator = (): Translator => new Translator(i18n.t);
