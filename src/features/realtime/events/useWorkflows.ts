import type { Channel } from 'pusher-js';
import { sleep } from '@/core/helpers/sleep';
import { useAppDispatch } from '@/core/store/store';
import { getReloadSize } from '@/features/workflows/logic/getReloadSize';
import { getPendingWorkflowRuns, getWorkflowRuns, PAST_THE_CACHE } from '@/features/workflows/state/actions';
import { runsSelectors } from '@/features/workflows/state/runs';
import { useEvent } from '../connection/useEvent';
import type { WorkflowStatusEvent } from './types';

export const workflowEventTypes = { status: 'v1:workflow.status.changed' } as const;

/** Automations that begin or end: what is known about the contact's is loaded anew. */
export function useWorkflows({ channel }: { channel?: Channel }) {
  const dispatch = useAppDispatch();

  useEvent<WorkflowStatusEvent>(channel, workflowEventTypes.status, (event) =>
    dispatch(async (send, getState) => {
      await sleep(100);
      const contactId = event.workflowRunDTO?.contact?.id;
      if (!contactId) return;
      // One more than before: the event may tell of a new one.
      const size = getReloadSize(runsSelectors.getWorkflowRunsSize(getState(), contactId) + 1);
      send(getWorkflowRuns({ contactId, page: 0, size, keepPage: true, cache: PAST_THE_CACHE }));
      await sleep(200);
      send(getPendingWorkflowRuns({ contactId, cache: PAST_THE_CACHE }));
    }),
  );
}
