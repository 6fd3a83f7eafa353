import { haptic } from '@/core/helpers/haptic';
import { openInAppBrowser } from '@/core/helpers/openInAppBrowser';
import { openUrl } from '@/core/helpers/openUrl';

const WEB = ['http:', 'https:'];
const PHONE = 'tel:';

/** A stranger wrote the address: only web pages and phone numbers are opened, and only when they are named in full. */
export function toOpenableAddress(address: string): URL | undefined {
  const full = address.trim().startsWith('//') ? `https:${address.trim()}` : address;
  if (!URL.canParse(full)) return undefined;
  const url = new URL(full);
  return [...WEB, PHONE].includes(url.protocol) ? url : undefined;
}

/** Answers a pressed link of a mail. Links within the mail lead nowhere. */
export function openMailLink(address: string) {
  const url = toOpenableAddress(address);
  if (!url) return;
  haptic.light();
  void (url.protocol === PHONE ? openUrl(url.href) : openInAppBrowser(url.href));
}
