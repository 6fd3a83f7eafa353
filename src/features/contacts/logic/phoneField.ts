import { parsePhoneNumberFromString } from 'libphonenumber-js/min';
import { toCommunication } from './communication';

/** The calling code at the beginning of "+49 170…"; nothing for a number without one. */
const findCallingCode = (phone: string) => (phone.startsWith('+') ? toCommunication(phone, '').code : '');

/** The code for the chip and the rest for the field, which keeps the blanks that somebody types. */
export function splitPhone(phone: string, preferredCode: string) {
  const known = findCallingCode(phone);
  return { code: known || preferredCode, text: known ? phone.replace(`+${known}`, '') : phone };
}

/** The number after the field's text has changed. A calling code that is typed or pasted wins over the chip's. */
export function typePhone(text: string, phone: string, preferredCode: string): string {
  if (!text && !findCallingCode(phone)) return '';
  const { code, value } = toCommunication(text, splitPhone(phone, preferredCode).code);
  return `+${code}${value}`;
}

export const changeCallingCode = (phone: string, code: string) => `+${code}${splitPhone(phone, '').text}`;

/** "+" and digits, as contacts keep it. Empty when only the calling code is left. */
export const toSentPhone = (phone: string): string =>
  splitPhone(phone, '').text.trim() ? (parsePhoneNumberFromString(phone)?.number ?? phone) : '';

export const isPossiblePhone = (phone: string) => parsePhoneNumberFromString(phone)?.isPossible() ?? false;
