import { forgetAfter } from '@/core/store/endings';
import type { AppDispatch, RootState } from '@/core/store/store';
import { fetchConversations } from './actions';
import { getAppliedFilters } from './filterSelectors';

/** Reasons to refresh often come in groups: all that arrive during a load share one further load. */
let isRunning = false;
let isWanted = false;

// After a sign-out or a change of the workspace a new load must not wait for an old one.
forgetAfter('workspace', () => {
  isRunning = false;
});

/** Loads the present list again. For changes after which only the platform knows its rows and their order. */
export const refreshList = () => async (dispatch: AppDispatch, getState: () => RootState) => {
  isWanted = true;
  if (isRunning) return;
  isRunning = true;
  while (isWanted) {
    isWanted = false;
    await dispatch(fetchConversations({ filters: getAppliedFilters(getState()) }));
  }
  isRunning = false;
};
