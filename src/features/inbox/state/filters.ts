import { createSlice, current, type PayloadAction } from '@reduxjs/toolkit';
import { replaceEqualDeep } from '@tanstack/react-query';
import { root } from '@/core/store/store';
import type { InboxFilters } from './types';

/** Every filter at its default. */
export const EMPTY_FILTERS_PAYLOAD: InboxFilters = {
  assignmentStatus: [],
  categories: [],
  users: [],
  conversationType: [],
  readStatus: 'ALL',
  status: 'OPEN',
  highlighted: false,
  inbox: { id: '', name: '' },
  sortBy: { OPEN: 'NEWEST', SNOOZED: 'SNOOZED_UNTIL', DONE: 'NEWEST', SPAM: 'NEWEST', ARCHIVED: 'NEWEST' },
};

export const filters = createSlice({
  name: 'filters',
  initialState: EMPTY_FILTERS_PAYLOAD,
  reducers: {
    /** Replaces the given filters and keeps the others. */
    // Equal values keep the same object: a new one would make every list load again.
    setFilters: (state, { payload }: PayloadAction<{ filters: Partial<InboxFilters> }>) =>
      replaceEqualDeep(current(state), { ...current(state), ...payload.filters }),
  },
});

export const { setFilters } = filters.actions;

export const applyFilters = (wanted: Partial<InboxFilters>) => setFilters({ filters: wanted });

filters.injectInto(root);

declare module '@/core/store/store' {
  interface FeatureSlices {
    filters: InboxFilters;
  }
}
