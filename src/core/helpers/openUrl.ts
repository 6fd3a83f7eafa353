import { canOpenUrl, openUrlOutside } from '@/platform/links';
import { Logger } from './Logger';

/** Hands an address to whichever app opens it. Mail addresses are left alone; a refused one comes back as the result. */
export async function openUrl(url: string): Promise<Error | undefined> {
  if (url.includes('mailto:')) return undefined;
  if (!(await canOpenUrl(url))) return new Error("can't open url");
  openUrlOutside(url).catch((error) => Logger.warn('openUrl', 'The address was not opened', error));
  return undefined;
}
