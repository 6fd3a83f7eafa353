/*
 * Brings a contact's list memberships in line with a new selection. The difference between the old
 * and new selection becomes one store update per list, all sent side by side, and a refusal is
 * shown to the user at the end.
 */
import { haptic } from '@/core/helpers/haptic';
import { store } from '@/core/store/store';
import { showFailure } from '@/design/toasts/showFailure';
import { getTranslator } from '@/i18n/getTranslator';
import { BatchedOperation } from '@/model/batchedOperation';
import { getContactListOperations } from '../logic/getContactListOperations';
import { updateContactList } from '../state/actions';
import { getContactListById } from '../state/selectors';

type Change = { current: string[]; previous: string[]; id: string };

/** Adds a contact to the lists in `current`, and removes it from those that are only in `previous`. */
export async function updateContactLists({ current, previous, id }: Change): Promise<void> {
  haptic.medium();
  const { add, remove } = getContactListOperations({ current, previous });
  const change = (listId: string, operation: (typeof BatchedOperation)['add' | 'remove']) => {
    // A list that is not in the store is still changed, with a blank name and a count that starts
    // at 0.
    const { name = '', amountContacts: count } = getContactListById(store.getState(), listId) ?? {};
    // A count of 5 becomes 6 on adding and 4 on removing. Removing from an unknown count gives 0,
    // not -1.
    const amountContacts = Math.max(0, (count ?? 0) + (operation === BatchedOperation.add ? 1 : -1));
    return store.dispatch(updateContactList({ id: listId, operation, contactIds: [id], name, amountContacts }));
  };
  // Refused updates resolve as rejected actions, so one refusal does not cut short the wait for
  // the others.
  const outcomes = await Promise.all([
    ...add.map((listId) => change(listId, BatchedOperation.add)),
    ...remove.map((listId) => change(listId, BatchedOperation.remove)),
  ]);
  // Takes the first refusal only: several failed lists give one message.
  const refused = outcomes.find(updateContactList.rejected.match);
  if (refused) showFailure(getTranslator().contactProfile.contactList.updateContact.title(), refused.payload);
}
