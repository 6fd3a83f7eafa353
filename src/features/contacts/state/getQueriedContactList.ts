import { createSelector } from '@reduxjs/toolkit';
import { fuzzySearch } from '@/core/helpers/fuzzySearch';
import type { RootState } from '@/core/store/store';
import { getContactList } from './selectors';

/** The lists that match the query, best match first. Without a query all of them, by name. */
export const getQueriedContactList = createSelector(
  [getContactList, (_: RootState, query?: string) => query ?? ''],
  (lists, query) => fuzzySearch(lists, query, ['name']),
);
