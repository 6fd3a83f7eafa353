/** Whether a text looks like a phone number, however it is grouped. */
export function isPhoneNumber(text?: string | null): boolean {
  const trimmed = text?.trim() ?? '';
  return trimmed.startsWith('+') || (/\d/.test(trimmed) && /^[\d\s()/.-]+$/.test(trimmed));
}

/** As a field with a calling code of its own shows it. */
export const getFormPhoneNumber = (text?: string | null) => text?.trim().replace(/^\+/, '') ?? '';

/**
 * The part of a phone number that every way to write it has in common. Contacts keep "+491701234567", and people look
 * for "0170 1234567".
 */
export const getSignificantDigits = (text: string) =>
  isPhoneNumber(text) ? text.replace(/\D/g, '').replace(/^0+/, '') : '';
