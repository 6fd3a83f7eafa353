import { type LoadReason, useLoads } from '@/core/helpers/useLoads';
import { store, useAppSelector } from '@/core/store/store';
import { WF_RUNS_V1_DEFAULT_SIZE_PER_PAGE } from '@/model/pageSizes';
import { isLastPage as isLast } from '@/model/paging';
import { getReloadSize } from '../logic/getReloadSize';
import { getWorkflowRuns, PAST_THE_CACHE } from '../state/actions';
import { runsSelectors } from '../state/runs';

/** Loads the contact's automations, page after page. A reload brings all that are shown. */
export function useWorkflowRuns(contactId = '') {
  const helpers = useAppSelector((state) => runsSelectors.getWorkflowRunsHelpers(state, contactId));
  const page = useAppSelector((state) => runsSelectors.getWorkflowRunsPage(state, contactId));
  const isLastPage = isLast(page);

  const reload = (reason: LoadReason) => {
    const size = getReloadSize(runsSelectors.getWorkflowRunsSize(store.getState(), contactId));
    const cache = reason === 'refresh' ? PAST_THE_CACHE : undefined;
    return store.dispatch(getWorkflowRuns({ contactId, page: 0, size, keepPage: true, cache }));
  };
  const { isRefreshing, refresh, retry, track } = useLoads(reload, { key: contactId });

  const next = () => {
    if (!contactId || helpers.isLoading || isLastPage) return;
    const size = WF_RUNS_V1_DEFAULT_SIZE_PER_PAGE;
    void track(store.dispatch(getWorkflowRuns({ contactId, page: page.next || 1, size })));
  };
  return { ...helpers, isRefreshing, isLastPage, page, refresh: () => refresh(), retry, next };
}
