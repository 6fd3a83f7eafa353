import type { DeviceLocale } from './deviceLocales';

const RIGHT_TO_LEFT = /^(ar|arc|ckb|dv|fa|ha|he|khw|ks|ku|ps|sd|ug|ur|yi)\b/i;

/** The localization library also works out currencies and calendars, which takes a tenth of a start. */
export const getDeviceLocales = (): DeviceLocale[] =>
  navigator.languages.map((languageTag) => ({ languageTag, isRTL: RIGHT_TO_LEFT.test(languageTag) }));

/** Screen readers choose their voice by it, and browsers whether to offer a translation. */
export function announceLanguage(languageTag: string): void {
  document.documentElement.lang = languageTag;
}
