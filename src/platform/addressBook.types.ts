/** A person in the phone's address book. */
export type AddressBookEntry = {
  givenName?: string | null;
  familyName?: string | null;
  emailAddresses?: { email?: string | null }[];
  phoneNumbers?: { number?: string | null }[];
};

/** The text that Android shows before it asks for permission. */
export type AddressBookRationale = { title: string; message: string; buttonPositive: string };
