import { callNumber } from '@/core/helpers/callNumber';
import { haptic } from '@/core/helpers/haptic';
import { openInAppBrowser } from '@/core/helpers/openInAppBrowser';
import { getTranslator } from '@/i18n/getTranslator';

const WEB = ['http:', 'https:'];
const MAIL = 'mailto:';
const PHONE = 'tel:';

/**
 * Returns an address that is safe to open. Mails come from strangers, so only complete web addresses, phone numbers and
 * mail addresses are.
 */
export function toOpenableAddress(address: string): URL | undefined {
  const full = address.trim().startsWith('//') ? `https:${address.trim()}` : address;
  if (!URL.canParse(full)) return undefined;
  const url = new URL(full);
  return [...WEB, MAIL, PHONE].includes(url.protocol) ? url : undefined;
}

/** Opens a pressed link of a mail. Links to another place in the same mail do nothing. */
export function openMailLink(address: string) {
  const url = toOpenableAddress(address);
  if (!url) return;
  haptic.light();
  void (url.protocol === PHONE
    ? callNumber(url.href.replace(/^tel:\/*/, ''), getTranslator())
    : openInAppBrowser(url.href));
}
