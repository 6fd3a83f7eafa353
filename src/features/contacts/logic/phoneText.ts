/**
 * Removes invisible characters. Address books put them around a copied number, and web pages into e-mail addresses. The
 * app or the platform would refuse the text, and nobody could see why.
 */
export const withoutInvisible = (text: string) => text.replace(/\p{Cf}/gu, '');

/** Whether a text looks like a phone number, with or without spaces and separators. */
export function isPhoneNumber(text: string): boolean {
  const visible = withoutInvisible(text).trim();
  return visible.startsWith('+') || (/\d/.test(visible) && /^[\d\s()/.\p{Pd}]+$/u.test(visible));
}

/**
 * The digits without leading zeros, to find a number however it is written: contacts have "+491701234567", and users
 * search for "0170 1234567" or "+49 (0)170 1234567". '' if the text is no phone number.
 */
export const getSignificantDigits = (text: string) =>
  isPhoneNumber(text) ? text.replace(/\(0\)|\D/g, '').replace(/^0+/, '') : '';

/** The texts that results of a search can contain: the typed one, and a phone number written in another way. */
export const getSearchedTexts = (query: string) => [query.trim(), getSignificantDigits(query)];
