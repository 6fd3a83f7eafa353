import { useLoads } from '@/core/helpers/useLoads';
import { store } from '@/core/store/store';
import { getPendingWorkflowRuns } from '../state/actions';

/** Loads the running workflows of a contact. */
export const usePendingWorkflowRuns = (contactId = '') =>
  useLoads(() => store.dispatch(getPendingWorkflowRuns({ contactId })), { key: contactId });
