import { useLoads } from '@/core/helpers/useLoads';
import { store, useAppSelector } from '@/core/store/store';
import { getManualWorkflows } from '../state/actions';
import { manualSelectors } from '../state/manual';

/** Loads the workflows that the user can start in a conversation. */
export function useManualWorkflows(conversationId = '') {
  const helpers = useAppSelector((state) => manualSelectors.getManualWorkflowsHelpers(state, conversationId));
  const { refresh, retry } = useLoads(() => store.dispatch(getManualWorkflows({ conversationId })), {
    key: conversationId,
  });
  return { ...helpers, refresh, retry };
}
