import type { AddressBookEntry } from './addressBook.types';
import { getAddressBook } from './nativeAddressBook';

/** Reads all contacts of the address book, without pictures. Rejects without permission. */
export async function readAddressBook(): Promise<AddressBookEntry[]> {
  const { data } = await getAddressBook().getContactsAsync({
    fields: ['firstName', 'lastName', 'emails', 'phoneNumbers'],
  });
  return data.map(({ firstName, lastName, emails, phoneNumbers }) => ({
    givenName: firstName,
    familyName: lastName,
    emailAddresses: emails,
    phoneNumbers,
  }));
}
