import { combineReducers } from '@reduxjs/toolkit';
import { PAST_THE_CACHE } from '@/core/api/endpoints/cacheFor';
import { askAgain } from '@/core/store/askAgain';
import { root } from '@/core/store/store';
import type { WorkflowRun } from '@/model/workflow';
import { getPendingWorkflowRuns, getWorkflowRuns } from './actions';
import { type ManualState, manual } from './manual';
import { getUnsureStarts, type PendingState, pending } from './pending';
import { getUnsureRuns, type RunsState, runs } from './runs';

/** Combines the three slices of workflows under one key of the store. */
export const workflows = {
  reducerPath: 'workflows' as const,
  reducer: combineReducers({ runs: runs.reducer, pending: pending.reducer, manual: manual.reducer }),
  injectInto: (store: typeof root) => store.inject(workflows),
};

workflows.injectInto(root);

askAgain(
  (state) => getUnsureRuns(state.workflows.runs),
  (changes) =>
    changes.map(({ argument }) => {
      const contactId = (argument as { run: WorkflowRun }).run.contact.id;
      return getWorkflowRuns({ contactId, page: 0, keepPage: true });
    }),
);

askAgain(
  (state) => getUnsureStarts(state.workflows.pending),
  (starts) => starts.map(({ contactId }) => getPendingWorkflowRuns({ contactId, cache: PAST_THE_CACHE })),
);

declare module '@/core/store/store' {
  interface FeatureSlices {
    workflows: { runs: RunsState; pending: PendingState; manual: ManualState };
  }
}
