import { parsePhoneNumberFromString } from 'libphonenumber-js/min';
import { toCommunication } from './communication';

/** The calling code of a number such as "+49 170…"; '' for a number without one. */
const findCallingCode = (phone: string) => (phone.startsWith('+') ? toCommunication(phone, '').code : '');

/** Splits a number into the calling code, shown beside the field, and the text of the field, which keeps its spaces. */
export function splitPhone(phone: string, preferredCode: string) {
  const known = findCallingCode(phone);
  return { code: known || preferredCode, text: known ? phone.replace(`+${known}`, '') : phone };
}

/** The number after a change of the field's text. A typed or pasted calling code replaces the one beside the field. */
export function typePhone(text: string, phone: string, preferredCode: string): string {
  if (!text && !findCallingCode(phone)) return '';
  const { code, value } = toCommunication(text, splitPhone(phone, preferredCode).code);
  return `+${code}${value}`;
}

export const changeCallingCode = (phone: string, code: string) => `+${code}${splitPhone(phone, '').text}`;

/** The number as it is stored: "+" and digits. '' if there is only a calling code. */
export const toSentPhone = (phone: string): string =>
  splitPhone(phone, '').text.trim() ? (parsePhoneNumberFromString(phone)?.number ?? phone) : '';

export const isPossiblePhone = (phone: string) => parsePhoneNumberFromString(phone)?.isPossible() ?? false;
