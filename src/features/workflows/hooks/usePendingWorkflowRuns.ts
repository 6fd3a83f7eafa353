import { PAST_THE_CACHE } from '@/core/api/endpoints/cacheFor';
import { useLoads } from '@/core/helpers/useLoads';
import { store } from '@/core/store/store';
import { getPendingWorkflowRuns } from '../state/actions';

/** Loads the running workflows of a contact. */
export function usePendingWorkflowRuns(contactId = '') {
  const { refresh } = useLoads(
    (reason) =>
      store.dispatch(getPendingWorkflowRuns({ contactId, cache: reason === 'refresh' ? PAST_THE_CACHE : undefined })),
    { key: contactId },
  );
  return { refresh };
}
