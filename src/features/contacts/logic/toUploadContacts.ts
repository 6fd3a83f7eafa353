import { parsePhoneNumberFromString } from 'libphonenumber-js/min';
import type { UploadContact } from '@/model/contact';
import { isEmailAddress } from '@/model/isEmailAddress';
import type { AddressBookEntry } from '@/platform/addressBook.types';

/**
 * The last number with a calling code, as "+" and digits. The platform cannot use a local number. It may be a landline:
 * in many countries, such as the USA, the digits do not tell which numbers are mobile.
 */
const getMobileNumber = (phoneNumbers: AddressBookEntry['phoneNumbers'] = []): string | undefined =>
  phoneNumbers
    .map(({ number }) => parsePhoneNumberFromString(number ?? ''))
    .findLast((parsed) => parsed?.country && parsed.isPossible())?.number;

/**
 * The first e-mail address. Address books also have texts that are none, and a single one would make the platform refuse
 * all contacts.
 */
const getMail = (addresses: AddressBookEntry['emailAddresses'] = []): string | undefined =>
  addresses.map(({ email }) => email?.trim() ?? '').find(isEmailAddress);

/** The entries of the address book with a phone number or an e-mail address. */
export const toUploadContacts = (entries: AddressBookEntry[]): UploadContact[] =>
  entries
    .map(({ givenName, familyName, emailAddresses, phoneNumbers }) => ({
      firstName: givenName ?? '',
      lastName: familyName ?? '',
      email: getMail(emailAddresses),
      phoneNumber: getMobileNumber(phoneNumbers),
    }))
    .filter(({ email, phoneNumber }) => email || phoneNumber);
