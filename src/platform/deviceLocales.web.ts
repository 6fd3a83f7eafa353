import type { DeviceLocale } from './deviceLocales';

const RIGHT_TO_LEFT = /^(ar|arc|ckb|dv|fa|ha|he|khw|ks|ku|ps|sd|ug|ur|yi)\b/i;

/**
 * `navigator` instead of the localization library, which also determines currencies and
 * calendars and so takes a tenth of the start-up time.
 */
export const getDeviceLocales = (): DeviceLocale[] =>
  navigator.languages.map((languageTag) => ({ languageTag, isRTL: RIGHT_TO_LEFT.test(languageTag) }));

/**
 * Screen readers choose their voice by the page's language, and browsers decide by it whether to offer a translation.
 */
export function announceLanguage(languageTag: string): void {
  document.documentElement.lang = languageTag;
}
