import type { AddressBookRationale } from './addressBook.types';

// The user picks people each time, so there is no access to ask for.
export const hasAddressBookAccess = async (): Promise<boolean> => true;
export const requestAddressBookAccess = async (_rationale?: AddressBookRationale): Promise<boolean> => true;
