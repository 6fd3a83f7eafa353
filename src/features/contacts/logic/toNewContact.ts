import { InputFieldVariants } from '@/design/inputs/InputFieldVariants';
import { getDisplayName } from '@/model/names';
import type { NewContactFormValues } from '../state/types';
import { toPhoneDigits } from './communication';

/** The request body for a new contact, its name if one was typed, and the text that finds it in a search. */
export function toNewContact({ communication, ...names }: NewContactFormValues) {
  // Phone keyboards add a space after a completed word.
  const [firstName, lastName] = [names.firstName.trim(), names.lastName.trim()];
  const isPhone = communication.type === InputFieldVariants.PHONE;
  const address = isPhone ? { mobile: toPhoneDigits(communication) } : { email: communication.value.trim() };
  return {
    contact: { firstName, lastName, ...address },
    username: getDisplayName(firstName, lastName) || undefined,
    query: address.email ?? address.mobile ?? '',
  };
}
