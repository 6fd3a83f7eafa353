import { usePagedLoads } from '@/core/helpers/usePagedLoads';
import { store, useAppSelector } from '@/core/store/store';
import { WF_RUNS_V1_DEFAULT_SIZE_PER_PAGE as PAGE_SIZE } from '@/model/pageSizes';
import { getReloadSize } from '@/model/paging';
import { getWorkflowRuns } from '../state/actions';
import { runsSelectors } from '../state/runs';

/** Loads the workflows of a contact, page by page. A refresh loads all pages again that are shown. */
export function useWorkflowRuns(contactId = '') {
  const helpers = useAppSelector((state) => runsSelectors.getWorkflowRunsHelpers(state, contactId));
  const page = useAppSelector((state) => runsSelectors.getWorkflowRunsPage(state, contactId));
  const loads = usePagedLoads({
    key: contactId,
    page,
    reload: () => {
      const shown = runsSelectors.getWorkflowRunsSize(store.getState(), contactId);
      return store.dispatch(
        getWorkflowRuns({ contactId, page: 0, size: getReloadSize(shown, PAGE_SIZE), keepPage: true }),
      );
    },
    getReach: () => runsSelectors.getWorkflowRunsReach(store.getState(), contactId),
    pageSize: PAGE_SIZE,
    loadPage: (next) => store.dispatch(getWorkflowRuns({ contactId, ...next })),
    isQuiet: true,
  });
  return { ...helpers, ...loads };
}
