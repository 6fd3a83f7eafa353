import { useLoads } from '@/core/helpers/useLoads';
import { store, useAppSelector } from '@/core/store/store';
import { getContact, getContactAttributeDetails, getContactAttributes, getContactList } from '../state/actions';
import { getContactAttributes as selectAttributes } from '../state/selectors';

// These load the data of a contact into the store, where the screens read it.

export const useContactDetails = (contactId?: string) =>
  useLoads(() => store.dispatch(getContact(contactId ?? '')), { key: contactId });

/** The contact's attribute values. */
export const useAttributeDetails = (contactId?: string) =>
  useLoads(() => store.dispatch(getContactAttributeDetails({ id: contactId ?? '' })), { key: contactId });

/** The definitions of all attributes that contacts of this workspace can have. */
export function useContactAttributes() {
  const isMissing = useAppSelector((state) => selectAttributes(state).length === 0);
  const loads = useLoads(() => store.dispatch(getContactAttributes()), { key: 'attributes' });
  return { ...loads, isLoading: loads.isLoading && isMissing, hasFailed: loads.hasFailed && isMissing };
}

/** All lists of the workspace. The profile loads them ahead for its picker, so the load goes on when that covers it. */
export const useContactLists = () =>
  useLoads(() => store.dispatch(getContactList()), { key: 'lists', staysOnBlur: true });
