import { PermissionsAndroid } from 'react-native';
import type { AddressBookRationale } from './addressBook.types';

const READ_CONTACTS = 'android.permission.READ_CONTACTS';

export const hasAddressBookAccess = (): Promise<boolean> => PermissionsAndroid.check(READ_CONTACTS);

/** Asks the user for permission. If they have refused before, Android first shows the rationale. */
export const requestAddressBookAccess = async (rationale?: AddressBookRationale): Promise<boolean> =>
  (await PermissionsAndroid.request(READ_CONTACTS, rationale)) === PermissionsAndroid.RESULTS.GRANTED;
