import { forgetAfter } from '@/core/store/endings';
import type { AppDispatch, RootState } from '@/core/store/store';
import { fetchConversations } from './actions';
import { getAppliedFilters } from './filterSelectors';

/** Reasons come in groups: all that arrive during a load share the next one. */
let isRunning = false;
let isWanted = false;

// The load under way may wait long for its answer: whoever comes next does not.
forgetAfter('visit', () => {
  isRunning = false;
});

/** Brings the list in sight up to date, when only the platform can tell what stands in it, and where. */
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
