import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store/store';
import { attributesAdapter, contactListsSelectors, getWithoutUnsure } from './contacts';
import type { CustomerContact } from './types';

export const getContactById = (state: RootState, id?: string | null): CustomerContact | undefined =>
  id ? state.contacts.contacts.entities[id] : undefined;

/**
 * The contact for the edit form: without changes whose outcome is unknown. After a save without an answer the typed
 * values still differ from it, so they can be saved again.
 */
export const getContactToEdit = createSelector(
  [(state: RootState) => state.contacts.contacts, (_: RootState, id: string) => id],
  getWithoutUnsure,
);

export const { selectAll: getContactAttributes } = attributesAdapter.getSelectors(
  (state: RootState) => state.contacts.attributes,
);

/** The attributes that the profile shows at its top. */
export const getPinnedAttributes = createSelector([getContactAttributes], (attributes) =>
  attributes.filter(({ pinned }) => pinned),
);

export const { selectAll: getContactList, selectById: getContactListById } = contactListsSelectors;
