import type { AddressBookRationale } from './addressBook.types';

// The user picks the contacts each time, so no permission is needed.
export const hasAddressBookAccess = async (): Promise<boolean> => true;
export const requestAddressBookAccess = async (_rationale?: AddressBookRationale): Promise<boolean> => true;
