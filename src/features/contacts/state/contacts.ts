import { createEntityAdapter, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { root } from '@/core/store/store';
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
  updateContact,
  updateContactList,
} from './actions';
import type { ContactAttribute, ContactListUpdate, CustomerContact } from './types';

export const contactsAdapter = createEntityAdapter<CustomerContact>();
export const contactListsAdapter = createEntityAdapter<ContactListSummary>({
  sortComparer: (a, b) => a.name.localeCompare(b.name),
});
export const attributesAdapter = createEntityAdapter<ContactAttribute>({
  sortComparer: (a, b) => a.position - b.position,
});

const initialState = {
  contacts: contactsAdapter.getInitialState(),
  lists: contactListsAdapter.getInitialState(),
  attributes: attributesAdapter.getInitialState(),
};
export type ContactsState = typeof initialState;

/** Adds the first contact to the list or takes it out, and counts it. */
function changeMembership(
  { contacts, lists }: ContactsState,
  { id, name, contactIds }: ContactListUpdate,
  isAdded: boolean,
) {
  const contact = contacts.entities[contactIds[0] ?? ''];
  if (contact) {
    const others = (contact.lists ?? []).filter((list) => list.id !== id);
    contact.lists = isAdded ? [...others, { id, name }] : others;
  }
  const list = lists.entities[id];
  if (list) list.amountContacts = Math.max(0, (list.amountContacts ?? 0) + (isAdded ? 1 : -1));
}

export const contacts = createSlice({
  name: 'contacts',
  initialState,
  reducers: {
    setContact: (state, { payload }: PayloadAction<CustomerContact>) => {
      contactsAdapter.upsertOne(state.contacts, payload);
    },
    setContactList: (state, { payload }: PayloadAction<{ id: string; lists: ContactListReference[] }>) => {
      const { id, lists } = payload;
      contactsAdapter.updateOne(state.contacts, { id, changes: { lists } });
    },
  },
  extraReducers: (builder) => {
    builder
      .addCase(getContact.fulfilled, (state, { payload }) => {
        if (payload) contactsAdapter.upsertOne(state.contacts, payload);
      })
      .addCase(getContactAttributeDetails.fulfilled, (state, { payload, meta }) => {
        contactsAdapter.upsertOne(state.contacts, { ...payload, id: meta.arg.id });
      })
      .addCase(getContactAttributes.fulfilled, (state, { payload }) => {
        attributesAdapter.setAll(state.attributes, payload);
      })
      .addCase(getContactList.fulfilled, (state, { payload }) => {
        if (payload) contactListsAdapter.setAll(state.lists, payload);
      })

      // The platform names a new handle with the next load. Until then only a first one is shown.
      .addCase(addContactHandle.pending, ({ contacts: { entities } }, { meta }) => {
        const { id, handle } = meta.arg;
        const contact = entities[id];
        if (!contact || contact.handles?.length) return;
        contact.handles = [{ ...handle, id: meta.requestId, contactId: id, hasConversation: false, primary: true }];
      })
      .addCase(addContactHandle.rejected, ({ contacts: { entities } }, { meta }) => {
        const contact = entities[meta.arg.id];
        if (contact?.handles) contact.handles = contact.handles.filter(({ id }) => id !== meta.requestId);
      })
      .addCase(deleteContactHandle.pending, ({ contacts: { entities } }, { meta }) => {
        const { id: contactId, handleIds } = meta.arg;
        const contact = entities[contactId];
        if (contact?.handles) contact.handles = contact.handles.filter(({ id }) => !handleIds.includes(id));
      })
      .addCase(deleteContactHandle.rejected, ({ contacts: { entities } }, { meta }) => {
        entities[meta.arg.id]?.handles?.push(...[meta.arg.fallback].flat());
      })

      .addCase(updateContact.pending, ({ contacts: { entities } }, { meta }) => {
        const { id, changes } = meta.arg;
        const contact = entities[id];
        if (contact?.attributes) Object.assign(contact, toContactUpdate(changes, contact));
      })
      .addCase(updateContact.rejected, (state, { meta }) => {
        contactsAdapter.upsertOne(state.contacts, meta.arg.fallback);
      })
      .addCase(deleteContact.pending, (state, { meta }) => {
        contactsAdapter.removeOne(state.contacts, meta.arg.id);
      })
      .addCase(deleteContact.rejected, (state, { meta }) => {
        if (meta.arg.fallback) contactsAdapter.upsertOne(state.contacts, meta.arg.fallback);
      })

      .addCase(updateContactList.pending, (state, { meta }) => {
        changeMembership(state, meta.arg, meta.arg.operation === 'ADD');
      })
      .addCase(updateContactList.rejected, (state, { meta }) => {
        changeMembership(state, meta.arg, meta.arg.operation !== 'ADD');
      });
  },
});

export const { setContact, setContactList } = contacts.actions;

contacts.injectInto(root);

declare module '@/core/store/store' {
  interface FeatureSlices {
    contacts: ContactsState;
  }
}
