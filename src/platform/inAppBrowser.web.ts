import { openUrlOutside } from './links.web';

export async function isInAppBrowserAvailable(): Promise<boolean> {
  return true;
}

/** A new tab: nobody tells when it is closed, so this completes at once. */
export async function openBrowser(url: string): Promise<void> {
  await openUrlOutside(url);
}

export async function prepareBrowser(_urls: string[]): Promise<void> {}
