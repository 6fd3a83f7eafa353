import type { Channel } from 'pusher-js';
import { getReloadSize } from '@/features/workflows/logic/getReloadSize';
import { getPendingWorkflowRuns, getWorkflowRuns } from '@/features/workflows/state/actions';
import { runsSelectors } from '@/features/workflows/state/runs';
import { useEvent } from '../connection/useEvent';
import { applyLive } from '../liveQueue';
import type { WorkflowStatusEvent } from './types';

export const workflowEventTypes = { status: 'v1:workflow.status.changed' } as const;

/** Automations that begin or end: what is known about the contact's is loaded anew. */
export function useWorkflows({ channel }: { channel?: Channel }) {
  useEvent<WorkflowStatusEvent>(channel, workflowEventTypes.status, ({ workflowRunDTO }) =>
    applyLive((dispatch, getState) => {
      const contactId = workflowRunDTO?.contact?.id;
      if (!contactId) return;
      // One more than before: the event may tell of a new one.
      const size = getReloadSize(runsSelectors.getWorkflowRunsSize(getState(), contactId) + 1);
      dispatch(getWorkflowRuns({ contactId, page: 0, size, keepPage: true }));
      dispatch(getPendingWorkflowRuns({ contactId }));
    }),
  );
}
