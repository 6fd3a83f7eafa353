import { I18nManager } from 'react-native';
import { type DeviceLocale, getDeviceLocales } from './deviceLocales';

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
