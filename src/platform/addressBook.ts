import type { AddressBookEntry } from './addressBook.types';
import { getAddressBook } from './nativeAddressBook';

/** Reads all contacts of the address book, without pictures. Rejects without permission. */
export async function readAddressBook(): Promise<AddressBookEntry[]> {
  const addressBook = getAddressBook();
  if (!addressBook) throw new Error('This build cannot read the address book');
  const { data } = await addressBook.getContactsAsync({
    fields: ['firstName', 'lastName', 'emails', 'phoneNumbers'],
  });
  return data.map(({ firstName, lastName, emails, phoneNumbers }) => ({
    givenName: firstName,
    familyName: lastName,
    emailAddresses: emails,
    phoneNumbers,
  }));
}
