import { canOpenUrl, openUrlOutside } from '@/platform/links';
import { Logger } from './Logger';

/**
 * Opens an address in the app that is responsible for it. Mail addresses are ignored. If no app can open the address, an
 * error is returned, not thrown.
 */
export async function openUrl(url: string): Promise<Error | undefined> {
  if (url.includes('mailto:')) return undefined;
  if (!(await canOpenUrl(url))) return new Error("can't open url");
  openUrlOutside(url).catch((error) => Logger.warn('openUrl', 'The address was not opened', error));
  return undefined;
}
