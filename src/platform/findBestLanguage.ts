import { I18nManager } from 'react-native';
import { type DeviceLocale, getDeviceLocales } from './deviceLocales';

/**
 * Returns the first of the user's languages that is offered. Prefers the exact tag
 * ("pt-BR") to the same language of another region.
 */
export function findBestLanguage(offered: readonly string[]): DeviceLocale | undefined {
  const languageOf = (tag: string) => tag.toLowerCase().split('-')[0];
  for (const { languageTag, isRTL } of getDeviceLocales()) {
    const match =
      offered.find((tag) => tag.toLowerCase() === languageTag.toLowerCase()) ??
      offered.find((tag) => languageOf(tag) === languageOf(languageTag));
    if (match) return { languageTag: match, isRTL };
  }
  return undefined;
}

/** Takes effect at the next start of the app, and only on phones. */
export function forceRightToLeft(isRTL: boolean): void {
  I18nManager.forceRTL(isRTL);
}
