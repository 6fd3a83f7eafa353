import { isInAppBrowserAvailable, openBrowser } from '@/platform/inAppBrowser';
import { openUrlOutside } from '@/platform/links';
import { getStatusBarStyle, setStatusBarStyle } from '@/platform/statusBar';
import { Logger } from './Logger';
import { openUrl } from './openUrl';

async function showOverApp(url: string) {
  const style = getStatusBarStyle() ?? 'light-content';
  setStatusBarStyle('dark-content');
  try {
    await openBrowser(url);
  } finally {
    setStatusBarStyle(style);
  }
}

/**
 * Shows a web page inside the app. On iOS it resolves when the page is closed, elsewhere at once. If that fails, the
 * system's browser opens the page. An e-mail address opens the system's mail app. Like `openUrl`, it shows no alert if no
 * app can open the address.
 */
export async function openInAppBrowser(url: string): Promise<void> {
  try {
    if (url.startsWith('mailto:')) return await openUrlOutside(url);
    if (await isInAppBrowserAvailable()) return await showOverApp(url);
  } catch (error) {
    Logger.warn('openInAppBrowser', 'Falls back to the system', error);
  }
  await openUrl(url);
}
