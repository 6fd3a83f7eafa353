import { parsePhoneNumberFromString } from 'libphonenumber-js/min';
import type { UploadContact } from '@/model/contact';
import type { AddressBookEntry } from '@/platform/addressBook.types';

/** The last number that can be called from anywhere, as "+" and digits. Without a country a number is of no use. */
export const getMobileNumber = (phoneNumbers: AddressBookEntry['phoneNumbers'] = []): string | undefined =>
  phoneNumbers
    .map(({ number }) => parsePhoneNumberFromString(number ?? ''))
    .findLast((parsed) => parsed?.country && parsed.isPossible())?.number;

/** Who can be written to. */
export const toUploadContacts = (entries: AddressBookEntry[]): UploadContact[] =>
  entries
    .map(({ givenName, familyName, emailAddresses, phoneNumbers }) => ({
      firstName: givenName ?? '',
      lastName: familyName ?? '',
      email: emailAddresses?.[0]?.email || undefined,
      phoneNumber: getMobileNumber(phoneNumbers),
    }))
    .filter(({ email, phoneNumber }) => email || phoneNumber);
