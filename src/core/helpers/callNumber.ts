/*
 * Hands a number to the device as a `tel:` address, and shows the general error alert if that
 * fails.
 */
import type { Translator } from '@/i18n/Translator';
import { canOpenUrl, openUrlOutside } from '@/platform/links';
import { ErrorMsg } from '../api/ErrorMsg';
import { Logger } from './Logger';

export async function callNumber(number: string, t: Translator): Promise<void> {
  const url = `tel:${number}`;
  try {
    // Without this `await`, a rejected opening would bypass the `catch` and its alert.
    if (await canOpenUrl(url)) return await openUrlOutside(url);
  } catch (error) {
    Logger.warn('callNumber', 'The call was not started', error);
  }
  ErrorMsg.show({ t, props: { title: t.errors.genericTitle(), message: t.errors.generic() } });
}
