import { AsYouType, parsePhoneNumberFromString } from 'libphonenumber-js/min';
import { InputFieldVariants } from '@/design/inputs/InputFieldVariants';
import { getTranslator } from '@/i18n/getTranslator';
import { isEmailAddress } from './isEmailAddress';
import { getFormPhoneNumber, isPhoneNumber } from './phoneText';

/** One way to reach a contact: an e-mail address, or a phone number with the digits of its calling code. */
export type Communication = {
  type: typeof InputFieldVariants.DEFAULT | typeof InputFieldVariants.PHONE;
  value: string;
  code: string;
};

/** "00" is what "+" stands for. */
const toPlus = (text: string) => text.trim().replace(/^00/, '+');

/** The form's value for a typed text. A calling code at its beginning wins over the one that was chosen. */
export function toCommunication(text: string, code: string): Communication {
  if (!isPhoneNumber(text)) return { type: InputFieldVariants.DEFAULT, value: text, code };
  const type = InputFieldVariants.PHONE;
  const international = toPlus(text);
  if (!international.startsWith('+')) return { type, value: getFormPhoneNumber(text), code };
  const digits = international.replace(/\D/g, '');
  const formatter = new AsYouType();
  formatter.input(`+${digits}`);
  const found = formatter.getCallingCode();
  // Until it is known the text stays as typed: without its sign "+4" would be the beginning of a local number.
  return found ? { type, value: digits.slice(found.length), code: found } : { type, value: text.trim(), code };
}

const parse = ({ value, code }: Communication) =>
  parsePhoneNumberFromString(toPlus(value), { defaultCallingCode: code });

/** Digits with the calling code, and without the zero that only calls inside the country begin with. */
export const toPhoneDigits = (communication: Communication) => parse(communication)?.number.slice(1) ?? '';

/** True, or what is wrong with it. */
export function isValidContactDetails(communication: Communication): true | string {
  const { error, errorInvalid } = getTranslator().startConversation.addContact.email;
  if (!communication.value) return error();
  const isValid =
    communication.type === InputFieldVariants.PHONE
      ? parse(communication)?.isPossible()
      : isEmailAddress(communication.value.trim());
  return isValid || errorInvalid();
}
