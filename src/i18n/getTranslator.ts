import { i18n } from './i18n';
import { Translator } from './Translator';

/**
 * For code outside of components. In components use `useLocalization`, or the text does not change with the language.
 */
export const getTranslator = (): Translator => new Translator(i18n.t);
