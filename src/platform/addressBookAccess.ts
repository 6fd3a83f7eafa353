import type { AddressBookRationale } from './addressBook.types';
import { getAddressBook } from './nativeAddressBook';

export const hasAddressBookAccess = async (): Promise<boolean> =>
  (await getAddressBook()?.getPermissionsAsync())?.granted ?? false;

/** Asks the user, with the reason that was built in. */
export const requestAddressBookAccess = async (_rationale?: AddressBookRationale): Promise<boolean> =>
  (await getAddressBook()?.requestPermissionsAsync())?.granted ?? false;
