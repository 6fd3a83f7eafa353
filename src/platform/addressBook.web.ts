import type { AddressBookEntry } from './addressBook.types';

type Person = { name?: string[]; email?: string[]; tel?: string[] };
type Picker = { select: (properties: string[], options: { multiple: boolean }) => Promise<Person[]> };

/** Some phone browsers let the user pick contacts from the address book. In all others the list is empty. */
export async function readAddressBook(): Promise<AddressBookEntry[]> {
  const picker = (navigator as { contacts?: Picker }).contacts;
  if (!picker) return [];
  const people = await picker.select(['name', 'email', 'tel'], { multiple: true });
  return people.map(({ name = [], email = [], tel = [] }) => {
    const words = name[0]?.trim().split(/\s+/) ?? [];
    return {
      givenName: words.slice(0, Math.max(1, words.length - 1)).join(' '),
      familyName: words.length > 1 ? words.at(-1) : '',
      emailAddresses: email.map((address) => ({ email: address })),
      phoneNumbers: tel.map((number) => ({ number })),
    };
  });
}
