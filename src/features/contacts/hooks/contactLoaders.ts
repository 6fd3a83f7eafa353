import { useLoads } from '@/core/helpers/useLoads';
import { store, useAppSelector } from '@/core/store/store';
import { getContact, getContactAttributeDetails, getContactAttributes, getContactList } from '../state/actions';
import {
  getContactById,
  getContactAttributes as selectAttributes,
  getContactList as selectLists,
} from '../state/selectors';

// These load into the store what the screens about a contact read from it.

/** Data that another screen has loaded can be shown while they load again, and also if that fails. */
const unlessKnown = <Loads extends ReturnType<typeof useLoads>>(loads: Loads, isMissing: boolean) => ({
  ...loads,
  isLoading: loads.isLoading && isMissing,
  hasFailed: loads.hasFailed && isMissing,
});

export function useContactDetails(contactId?: string) {
  // Live events and the load of the values bring contacts too. Only the contact's own load surely brings its lists.
  const isMissing = useAppSelector((state) => !getContactById(state, contactId)?.lists);
  const loads = useLoads(() => store.dispatch(getContact(contactId ?? '')), { key: contactId });
  return unlessKnown(loads, isMissing);
}

/** The contact's attribute values. */
export function useAttributeDetails(contactId?: string) {
  const isMissing = useAppSelector((state) => !getContactById(state, contactId)?.attributes);
  const loads = useLoads(() => store.dispatch(getContactAttributeDetails({ id: contactId ?? '' })), { key: contactId });
  return unlessKnown(loads, isMissing);
}

/** The definitions of all attributes that contacts of this workspace can have. */
export function useContactAttributes() {
  const isMissing = useAppSelector((state) => selectAttributes(state).length === 0);
  const loads = useLoads(() => store.dispatch(getContactAttributes()), { key: 'attributes' });
  return unlessKnown(loads, isMissing);
}

/** All lists of the workspace. The profile loads them ahead for its picker, so the load goes on when that covers it. */
export function useContactLists() {
  const isMissing = useAppSelector((state) => selectLists(state).length === 0);
  const loads = useLoads(() => store.dispatch(getContactList()), { key: 'lists', staysOnBlur: true });
  return unlessKnown(loads, isMissing);
}
