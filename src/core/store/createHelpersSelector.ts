import { createSelector } from '@reduxjs/toolkit';
import type { Loading } from './loading';
import type { RootState } from './store';

/**
 * Creates a selector for the loading state of a list. Its result stays the same object while only the items of the list
 * change.
 */
export const createHelpersSelector = (getList: (state: RootState, id?: string) => Loading | undefined) =>
  createSelector(
    [
      (state: RootState, id?: string) => getList(state, id)?.isLoading ?? false,
      (state: RootState, id?: string) => getList(state, id)?.isError ?? false,
      (state: RootState, id?: string) => getList(state, id)?.isLoaded ?? false,
    ],
    (isLoading, isError, isLoaded) => ({ isLoading, isError, isLoaded }),
  );
