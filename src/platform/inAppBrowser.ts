import * as WebBrowser from 'expo-web-browser';
import { Platform } from 'react-native';
import { requireAllowedUrl } from './isAllowedUrl';

export async function isInAppBrowserAvailable(): Promise<boolean> {
  if (Platform.OS === 'ios') return true;
  return (await WebBrowser.getCustomTabsSupportingBrowsersAsync()).browserPackages.length > 0;
}

/** Opens the address in a browser inside the app. On iOS resolves when the user has closed it, on Android at once. */
export async function openBrowser(url: string): Promise<void> {
  requireAllowedUrl(url);
  await WebBrowser.openBrowserAsync(url, {
    presentationStyle: WebBrowser.WebBrowserPresentationStyle.FULL_SCREEN,
  });
}

/** Lets Android load pages in advance that the user will probably open. */
export async function prepareBrowser(urls: string[]): Promise<void> {
  if (Platform.OS !== 'android') return;
  for (const url of urls) await WebBrowser.mayInitWithUrlAsync(url);
}
