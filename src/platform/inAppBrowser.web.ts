import { openUrlOutside } from './links.web';

export async function isInAppBrowserAvailable(): Promise<boolean> {
  return true;
}

/** Opens a new tab. Resolves at once, because a page cannot know when the tab is closed. */
export async function openBrowser(url: string): Promise<void> {
  await openUrlOutside(url);
}

export async function prepareBrowser(_urls: string[]): Promise<void> {}
