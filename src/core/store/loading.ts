import { createSelector } from '@reduxjs/toolkit';
import { canWorkLater } from '../api/errors';
import type { RootState } from './store';

/** How a load or a change has ended. */
export type Outcome = { type: string; meta: { requestStatus: string; aborted?: boolean }; payload?: unknown };

/**
 * Whether a load that catches up with missed changes needs no repetition. A refused request would only be refused again.
 */
export const isAnswered = ({ meta, payload }: Outcome) =>
  meta.requestStatus === 'fulfilled' || (!meta.aborted && !canWorkLater(payload));

export type Loading = {
  isLoading: boolean;
  isError: boolean;
  /** True once a load has succeeded. Before that, an empty list does not mean that there is nothing. */
  isLoaded?: boolean;
  /** The id of the latest request. The end of an earlier one does not end `isLoading`. */
  lastLoad?: string;
};

export const IDLE: Loading = { isLoading: false, isError: false };

export const begin = (entry: Loading, requestId: string) =>
  Object.assign(entry, { isLoading: true, isError: false, lastLoad: requestId });

/** An aborted load is no error: the user has left the screen. */
export function end(entry: Loading, meta: { requestId: string; requestStatus: string; aborted?: boolean }) {
  if (meta.requestStatus === 'fulfilled') entry.isLoaded = true;
  if (entry.lastLoad !== meta.requestId) return;
  entry.isLoading = false;
  entry.isError = meta.requestStatus === 'rejected' && !meta.aborted;
}

/**
 * Creates a selector for the loading state of a list, such as `getChatHelpers`. Its result stays the same object while
 * only the items of the list change.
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
