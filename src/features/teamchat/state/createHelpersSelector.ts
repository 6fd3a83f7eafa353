import { createSelector } from '@reduxjs/toolkit';
import type { Loading } from '@/core/store/loading';
import type { RootState } from '@/core/store/store';

/** Creates a selector for the loading state of a list. */
export const createHelpersSelector = (getState: (state: RootState) => Loading) =>
  createSelector(
    [
      (state: RootState) => getState(state).isLoading,
      (state: RootState) => getState(state).isError,
      (state: RootState) => getState(state).isLoaded ?? false,
    ],
    (isLoading, isError, isLoaded) => ({ isLoading, isError, isLoaded }),
  );
