import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store/store';
import { attributesAdapter, contactListsSelectors } from './contacts';
import type { CustomerContact } from './types';

export const getContactById = (state: RootState, id?: string | null): CustomerContact | undefined =>
  id ? state.contacts.contacts.entities[id] : undefined;

export const { selectAll: getContactAttributes } = attributesAdapter.getSelectors(
  (state: RootState) => state.contacts.attributes,
);

/** The attributes that the profile shows at its top. */
export const getPinnedAttributes = createSelector([getContactAttributes], (attributes) =>
  attributes.filter(({ pinned }) => pinned),
);

export const { selectAll: getContactList, selectById: getContactListById } = contactListsSelectors;
