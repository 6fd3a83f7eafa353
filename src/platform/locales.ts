import { getLocales } from 'expo-localization';
import { I18nManager } from 'react-native';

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

/** The first of the user's languages that is offered: by its whole tag, else by its language alone. */
export function findBestLanguage(offered: string[]): DeviceLocale | undefined {
  const languageOf = (tag: string) => tag.toLowerCase().split('-')[0];
  for (const { languageTag, isRTL } of getDeviceLocales()) {
    const match =
      offered.find((tag) => tag.toLowerCase() === languageTag.toLowerCase()) ??
      offered.find((tag) => languageOf(tag) === languageOf(languageTag));
    if (match) return { languageTag: match, isRTL };
  }
  return undefined;
}

/** Takes effect at the next start of the app. */
export function forceRightToLeft(isRTL: boolean): void {
  I18nManager.forceRTL(isRTL);
}
