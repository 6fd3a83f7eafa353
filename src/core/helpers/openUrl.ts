import { canOpenUrl, openUrlOutside } from '@/platform/links';
import { Logger } from './Logger';

/**
 * Opens an address in the app that is responsible for it. Mail addresses are ignored. If no app can open the address, an
 * error is returned, not thrown.
 */
export async function openUrl(url: string): Promise<Error | undefined> {
  if (url.includes('mailto:')) return undefined;
  // On iOS the question itself fails for a scheme that the app does not declare, such as that of Android's store.
  if (!(await canOpenUrl(url).catch(() => false))) return new Error("can't open url");
  openUrlOutside(url).catch((error) => Logger.warn('openUrl', 'The address was not opened', error));
  return undefined;
}
