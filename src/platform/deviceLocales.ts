import { getLocales } from 'expo-localization';

export interface DeviceLocale {
  languageTag: string;
  isRTL: boolean;
}

/** The user's languages, the preferred one first. */
export function getDeviceLocales(): DeviceLocale[] {
  return getLocales().map((locale) => ({
    languageTag: locale.languageTag,
    isRTL: locale.textDirection === 'rtl',
  }));
}

/** Only needed in the browser. */
export function announceLanguage(_languageTag: string): void {}
