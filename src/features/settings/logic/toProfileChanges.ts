import type { ProfileChanges } from '@/core/store/account/actions';
import { splitPhone, toSentPhone } from '@/features/contacts/logic/phoneField';
import type { ProfileDraft } from '../types';

/** The number is sent without blanks and the zero that people write inside their country. */
export function toProfileChanges({ firstName, lastName, phone, picture }: ProfileDraft): ProfileChanges {
  const { code, text } = splitPhone(toSentPhone(phone), '');
  return {
    firstName: firstName.trim(),
    lastName: lastName.trim(),
    countryCode: code,
    mobileNumber: text,
    profilePicture: picture,
  };
}
