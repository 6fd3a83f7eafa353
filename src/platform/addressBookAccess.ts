import type { AddressBookRationale } from './addressBook.types';
import { getAddressBook } from './nativeAddressBook';

export const hasAddressBookAccess = async (): Promise<boolean> =>
  (await getAddressBook().getPermissionsAsync()).granted;

/** Asks the user for permission. iOS shows the reason from the app's configuration. */
export const requestAddressBookAccess = async (_rationale?: AddressBookRationale): Promise<boolean> =>
  (await getAddressBook().requestPermissionsAsync()).granted;
