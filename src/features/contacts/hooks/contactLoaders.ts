import { useLoads } from '@/core/helpers/useLoads';
import { store } from '@/core/store/store';
import { getContact, getContactAttributeDetails, getContactAttributes, getContactList } from '../state/actions';

// A screen that shows contact data calls these and reads the data from the store.

export const useContactDetails = (contactId?: string) =>
  useLoads(() => store.dispatch(getContact(contactId ?? '')), { key: contactId });

/** The contact's attribute values. */
export const useAttributeDetails = (contactId?: string) =>
  useLoads(() => store.dispatch(getContactAttributeDetails({ id: contactId ?? '' })), { key: contactId });

/** The attributes that the workspace's contacts may have. */
export const useContactAttributes = () => useLoads(() => store.dispatch(getContactAttributes()), { key: 'attributes' });

export const useContactLists = () => {
  const { refresh, ...states } = useLoads(() => store.dispatch(getContactList()), { key: 'lists', staysOnBlur: true });
  return { ...states, refresh: () => refresh() };
};
