import type { ProfileChanges } from '@/core/store/account/actions';
import { splitPhone, toSentPhone } from '@/features/contacts/logic/phoneField';
import type { ProfileDraft } from '../types';

/**
 * Converts the form's values to the changes to save. The phone number is sent without spaces and without its leading
 * zero.
 */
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
