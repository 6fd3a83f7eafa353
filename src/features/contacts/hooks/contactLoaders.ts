import { useLoads } from '@/core/helpers/useLoads';
import { store, useAppSelector } from '@/core/store/store';
import { getContact, getContactAttributeDetails, getContactAttributes, getContactList } from '../state/actions';
import {
  getContactById,
  getContactAttributes as selectAttributes,
  getContactList as selectLists,
} from '../state/selectors';

// These load into the store what the screens about a contact read from it.

export function useContactDetails(contactId?: string) {
  // Live events and the load of the values bring contacts too. Only the contact's own load surely brings its lists.
  const isKnown = useAppSelector((state) => Boolean(getContactById(state, contactId)?.lists));
  return useLoads(() => store.dispatch(getContact(contactId ?? '')), { key: contactId, isKnown });
}

/** The contact's attribute values. */
export function useAttributeDetails(contactId?: string) {
  const isKnown = useAppSelector((state) => Boolean(getContactById(state, contactId)?.attributes));
  return useLoads(() => store.dispatch(getContactAttributeDetails({ id: contactId ?? '' })), {
    key: contactId,
    isKnown,
  });
}

/** The definitions of all attributes that contacts of this workspace can have. */
export function useContactAttributes() {
  const isKnown = useAppSelector((state) => selectAttributes(state).length > 0);
  return useLoads(() => store.dispatch(getContactAttributes()), { key: 'attributes', isKnown });
}

/** All lists of the workspace. The profile loads them ahead for its picker, so the load goes on when that covers it. */
export function useContactLists() {
  const isKnown = useAppSelector((state) => selectLists(state).length > 0);
  return useLoads(() => store.dispatch(getContactList()), { key: 'lists', staysOnBlur: true, isKnown });
}
