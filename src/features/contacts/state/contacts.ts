/*
 * Keeps the contacts, contact lists and attribute definitions of the workspace. Loads and changes
 * of the first two go through `createRecords`, so a change shows at once, is undone if refused and
 * stays marked as unsure if no answer came. `askAgain` at the end then loads the affected records
 * until the platform settles the matter. Importing the module also adds the slice to the root
 * reducer.
 */
import { createEntityAdapter, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { askAgain } from '@/core/store/askAgain';
import { answerAll } from '@/core/store/lists';
import { createRecords } from '@/core/store/records';
import { type RootState, root } from '@/core/store/store';
import type { ContactListReference, ContactListSummary } from '@/model/contact';
import { toContactUpdate } from '../logic/toContactUpdate';
import {
  addContactHandle,
  deleteContact,
  deleteContactHandle,
  getContact,
  getContactAttributeDetails,
  getContactAttributes,
  getContactList,
  setContact,
  updateContact,
  updateContactList,
} from './actions';
import type { ContactAttribute, CustomerContact } from './types';

const records = createRecords<CustomerContact>();
export const { getWithoutUnsure } = records;
const lists = createRecords<ContactListSummary>({ sortComparer: (a, b) => a.name.localeCompare(b.name) });
export const contactListsSelectors = lists.getSelectors((state: RootState) => state.contacts.lists);
/**
 * A plain adapter is enough, since attributes are only ever replaced as a whole here, with no
 * early changes to undo.
 */
export const attributesAdapter = createEntityAdapter<ContactAttribute>({
  sortComparer: (a, b) => a.position - b.position,
});

const initialState = {
  contacts: records.getInitialState(),
  lists: lists.getInitialState(),
  attributes: attributesAdapter.getInitialState(),
};
type ContactsState = typeof initialState;

const getTable = ({ contacts }: ContactsState) => contacts;
/**
 * Takes the id from the argument of the action. For `updateContactList` that is the id of the
 * list, so the contacts table needs its own `getIds` for that action.
 */
const getIds = ({ id }: { id: string }) => [id];

export const contacts = createSlice({
  name: 'contacts',
  initialState,
  reducers: {
    setContactList: (state, { payload }: PayloadAction<{ id: string; lists: ContactListReference[] }>) =>
      records.tell(state.contacts, payload.id, { lists: payload.lists }),
  },
  extraReducers: (builder) => {
    builder
      .addCase(setContact, (state, { payload }) => records.add(state.contacts, payload))
      .addCase(getContact.fulfilled, (state, { payload, meta }) => {
        // The platform can answer with an empty body.
        if (payload) records.answer(state.contacts, meta.requestId, [payload]);
      })
      .addCase(getContactAttributeDetails.fulfilled, (state, { payload, meta }) => {
        // The id comes after the spread, so the answer is filed under the contact that was asked
        // for, whatever the payload holds.
        records.answer(state.contacts, meta.requestId, [{ ...payload, id: meta.arg.id }]);
      })
      .addCase(getContactAttributes.fulfilled, (state, { payload }) => {
        attributesAdapter.setAll(state.attributes, payload);
      })
      .addCase(getContactList.fulfilled, (state, { payload, meta }) => {
        if (payload) answerAll(lists, state.lists, meta.requestId, { items: payload });
      });

    records.addLoad(builder, getContact, getTable);
    records.addLoad(builder, getContactAttributeDetails, getTable);
    lists.addLoad(builder, getContactList, (state) => state.lists);

    records.addChange(builder, addContactHandle, getTable, {
      getIds,
      // A new address gets its id with the next load. Until then it shows only if it is the contact's first one.
      apply: ({ handles }, { id, handle }) =>
        handles?.length
          ? {}
          : { handles: [{ ...handle, id: `new ${id}`, contactId: id, hasConversation: false, primary: true }] },
    });
    records.addChange(builder, deleteContactHandle, getTable, {
      getIds,
      // If no handles are known, the result stays undefined instead of turning into an empty list.
      apply: ({ handles }, { handleIds }) => ({ handles: handles?.filter(({ id }) => !handleIds.includes(id)) }),
    });
    records.addChange(builder, updateContact, getTable, {
      getIds,
      apply: (contact, { changes }) => toContactUpdate(changes, contact),
    });
    // `null` takes the contact out of the table at once. A refusal brings it back.
    records.addChange(builder, deleteContact, getTable, { getIds, apply: () => null });
    records.addChange(builder, updateContactList, getTable, {
      getIds: ({ contactIds }) => contactIds,
      apply: (contact, { id, name, operation }) => {
        // Removing the list first prevents duplicates: with lists A and B, adding B again gives A
        // and B, and removing B gives A.
        const others = (contact.lists ?? []).filter((list) => list.id !== id);
        return { lists: operation === 'ADD' ? [...others, { id, name }] : others };
      },
    });
    lists.addChange(builder, updateContactList, (state) => state.lists, {
      getIds,
      // The caller passes the new total, not a difference: for one more contact on a list of 5 it
      // must send 6.
      apply: (_, { amountContacts }) => ({ amountContacts }),
    });
  },
});

export const { setContactList } = contacts.actions;

contacts.injectInto(root);

// Several unsure changes to one contact need just one load: the ids a, b and b become requests for
// a and b.
askAgain(
  ({ contacts }) => records.getUnsure(contacts.contacts),
  // The details alone can lack the contact's lists.
  (changes) => [...new Set(changes.flatMap(({ ids }) => ids))].map((id) => getContact(id)),
);
// A single request covers every list, so the ids of the unsure changes are not needed.
askAgain(
  ({ contacts }) => lists.getUnsure(contacts.lists),
  () => [getContactList()],
);

declare module '@/core/store/store' {
  // Merges this slice into the store's type, which is what lets selectors read `state.contacts`.
  interface FeatureSlices {
    contacts: ContactsState;
  }
}
