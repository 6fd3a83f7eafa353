import { AsYouType, parsePhoneNumberFromString } from 'libphonenumber-js/min';
import { type InputFieldVariant, InputFieldVariants } from '@/design/inputs/InputFieldVariants';
import { getTranslator } from '@/i18n/getTranslator';
import { isEmailAddress } from '@/model/isEmailAddress';
import { isPhoneNumber, withoutInvisible } from './phoneText';

/** An e-mail address, or a phone number with the digits of its country's calling code. */
export type Communication = { type: InputFieldVariant; value: string; code: string };

/** "0049" means "+49". */
const toPlus = (text: string) => text.trim().replace(/^00/, '+');

/** Converts a typed text. A calling code at its beginning replaces the chosen one. */
export function toCommunication(typed: string, code: string): Communication {
  const text = withoutInvisible(typed);
  if (!isPhoneNumber(text)) return { type: InputFieldVariants.DEFAULT, value: text, code };
  const type = InputFieldVariants.PHONE;
  const international = toPlus(text);
  if (!international.startsWith('+')) return { type, value: text.trim(), code };
  const digits = international.replace(/\D/g, '');
  const formatter = new AsYouType();
  formatter.input(`+${digits}`);
  const found = formatter.getCallingCode();
  // The calling code is not complete yet: keep the "+", or "+4" would become the local number "4".
  return found ? { type, value: digits.slice(found.length), code: found } : { type, value: text.trim(), code };
}

const parse = ({ value, code }: Communication) =>
  parsePhoneNumberFromString(toPlus(value), { defaultCallingCode: code });

/** The digits with the calling code and without the leading zero of local numbers. */
export const toPhoneDigits = (communication: Communication) => parse(communication)?.number.slice(1) ?? '';

/** True, or an error message. */
export function isValidContactDetails(communication: Communication): true | string {
  const { error, errorInvalid } = getTranslator().startConversation.addContact.email;
  if (!communication.value) return error();
  const isValid =
    communication.type === InputFieldVariants.PHONE
      ? parse(communication)?.isPossible()
      : isEmailAddress(communication.value.trim());
  return isValid || errorInvalid();
}
