import { requireOptionalNativeModule } from 'expo';

type Person = {
  firstName?: string;
  lastName?: string;
  emails?: { email?: string }[];
  phoneNumbers?: { number?: string }[];
};
type AddressBook = {
  getPermissionsAsync: () => Promise<{ granted: boolean }>;
  requestPermissionsAsync: () => Promise<{ granted: boolean }>;
  getContactsAsync: (query: { fields: string[] }) => Promise<{ data: Person[] }>;
};

/** Taken by name: only these calls are needed, and a build without it still starts. */
export const getAddressBook = () => requireOptionalNativeModule<AddressBook>('ExpoContacts');
