import type { AppDispatch, RootState } from '@/core/store/store';
import { fetchConversations } from '@/features/inbox/state/actions';
import { getFlatFilters } from '@/features/inbox/state/filterSelectors';

/** Events come in groups: all that arrive during a load share the next one. */
let isRunning = false;
let isWanted = false;

/** Only the platform can tell where a conversation stands in a list that does not begin with the newest activity. */
export const refreshList = () => async (dispatch: AppDispatch, getState: () => RootState) => {
  isWanted = true;
  if (isRunning) return;
  isRunning = true;
  while (isWanted) {
    isWanted = false;
    const filters = getFlatFilters(getState());
    await dispatch(fetchConversations({ filters, keepData: true, keepPage: true, refresh: true }));
  }
  isRunning = false;
};
