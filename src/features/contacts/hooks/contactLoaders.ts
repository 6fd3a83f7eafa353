import { useLoads } from '@/core/helpers/useLoads';
import { store } from '@/core/store/store';
import { getContact, getContactAttributeDetails, getContactAttributes, getContactList } from '../state/actions';

// These load the data of a contact into the store, where the screens read it.

export const useContactDetails = (contactId?: string) =>
  useLoads(() => store.dispatch(getContact(contactId ?? '')), { key: contactId });

/** The contact's attribute values. */
export const useAttributeDetails = (contactId?: string) =>
  useLoads(() => store.dispatch(getContactAttributeDetails({ id: contactId ?? '' })), { key: contactId });

/** The definitions of all attributes that contacts of this workspace can have. */
export const useContactAttributes = () => useLoads(() => store.dispatch(getContactAttributes()), { key: 'attributes' });

export const useContactLists = () =>
  useLoads(() => store.dispatch(getContactList()), { key: 'lists', staysOnBlur: true });
