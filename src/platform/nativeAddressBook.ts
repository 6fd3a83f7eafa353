import { requireNativeModule } from 'expo';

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

/** The native module without the package's own code, of which the app needs little. */
export const getAddressBook = () => requireNativeModule<AddressBook>('ExpoContacts');
