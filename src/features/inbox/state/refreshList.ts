import { forgetAfter } from '@/core/store/endings';
import type { AppDispatch, RootState } from '@/core/store/store';
import { fetchConversations } from './actions';
import { getAppliedFilters } from './filterSelectors';

/** The refresh under way. Reasons to refresh often come in groups: all that arrive during a load share one further load. */
let refresh: { isWantedAgain: boolean } | undefined;

// After a sign-out or a change of the workspace a new load must not wait for an old one.
forgetAfter('workspace', () => {
  refresh = undefined;
});

/** Loads the present list again. For changes after which only the platform knows its rows and their order. */
export const refreshList = () => async (dispatch: AppDispatch, getState: () => RootState) => {
  if (refresh) {
    refresh.isWantedAgain = true;
    return;
  }
  const current = { isWantedAgain: false };
  refresh = current;
  do {
    current.isWantedAgain = false;
    await dispatch(fetchConversations({ filters: getAppliedFilters(getState()) }));
  } while (refresh === current && current.isWantedAgain);
  if (refresh === current) refresh = undefined;
};
