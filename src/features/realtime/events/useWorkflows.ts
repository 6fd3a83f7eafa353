import { getPendingWorkflowRuns, getWorkflowRuns } from '@/features/workflows/state/actions';
import { runsSelectors } from '@/features/workflows/state/runs';
import { WF_RUNS_V1_DEFAULT_SIZE_PER_PAGE as PAGE_SIZE } from '@/model/pageSizes';
import { getReloadSize } from '@/model/paging';
import { useEvent } from '../connection/useEvent';
import { applyLive } from '../liveQueue';
import type { ListenerProps, WorkflowStatusEvent } from './types';

const workflowEventTypes = { status: 'v1:workflow.status.changed' } as const;

/** Listens to workflows that start or end, and loads those of the contact again. */
export function useWorkflows({ channel }: ListenerProps) {
  useEvent<WorkflowStatusEvent>(channel, workflowEventTypes.status, ({ workflowRunDTO }) =>
    applyLive((dispatch, getState) => {
      const contactId = workflowRunDTO?.contact?.id;
      if (!contactId) return;
      // Load one more than before, since the event may be about a new one.
      const size = getReloadSize(runsSelectors.getWorkflowRunsSize(getState(), contactId) + 1, PAGE_SIZE);
      dispatch(getWorkflowRuns({ contactId, page: 0, size, keepPage: true }));
      dispatch(getPendingWorkflowRuns({ contactId }));
    }),
  );
}
