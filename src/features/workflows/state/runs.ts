import type { RootState } from '@/core/store/store';
import type { WorkflowRun } from '@/model/workflow';

const NO_RUNS: WorkflowRun[] = [];

/** Nobody loads automations yet, so no contact has any. */
export const runsSelectors = {
  getPendingWorkflowRuns: (_state: RootState, _contactId?: string): WorkflowRun[] => NO_RUNS,
};
