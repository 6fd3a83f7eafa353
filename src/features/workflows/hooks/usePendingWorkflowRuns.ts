import { PAST_THE_CACHE } from '@/core/api/endpoints/cacheFor';
import { useLoads } from '@/core/helpers/useLoads';
import { store, useAppSelector } from '@/core/store/store';
import { getPendingWorkflowRuns } from '../state/actions';
import { pendingSelectors } from '../state/pending';

/** Loads the running workflows of a contact. */
export function usePendingWorkflowRuns(contactId = '') {
  const helpers = useAppSelector((state) => pendingSelectors.getPendingWorkflowRunsHelpers(state, contactId));
  const loads = useLoads(
    (reason) =>
      store.dispatch(getPendingWorkflowRuns({ contactId, cache: reason === 'refresh' ? PAST_THE_CACHE : undefined })),
    { key: contactId },
  );
  return { ...helpers, isRefreshing: loads.isRefreshing, refresh: loads.refresh };
}
