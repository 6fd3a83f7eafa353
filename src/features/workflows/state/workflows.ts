/*
 * Joins the runs, pending and manual slices into one reducer and puts it into the store when this
 * module is imported. It also registers two follow-up loads for changes whose result is uncertain:
 * stops without an answer and starts that were not refused.
 */
import { combineReducers } from '@reduxjs/toolkit';
import { PAST_THE_CACHE } from '@/core/api/endpoints/cacheFor';
import { askAgain } from '@/core/store/askAgain';
import { root, store } from '@/core/store/store';
import { WF_RUNS_V1_DEFAULT_SIZE_PER_PAGE as PAGE_SIZE } from '@/model/pageSizes';
import { getReloadSize } from '@/model/paging';
import type { WorkflowRun } from '@/model/workflow';
import { getPendingWorkflowRuns, getWorkflowRuns } from './actions';
import { type ManualState, manual } from './manual';
import { getUnsureStarts, type PendingState, pending } from './pending';
import { getUnsureRuns, type RunsState, runs, runsSelectors } from './runs';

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
      // The size is worked out from the number of runs in the store, because the run in question
      // may be beyond the first page. `keepPage` leaves the paging as it was.
      const shown = runsSelectors.getWorkflowRunsSize(store.getState(), contactId);
      return getWorkflowRuns({ contactId, page: 0, size: getReloadSize(shown, PAGE_SIZE), keepPage: true });
    }),
);

askAgain(
  (state) => getUnsureStarts(state.workflows.pending),
  (starts) => starts.map(({ contactId }) => getPendingWorkflowRuns({ contactId, cache: PAST_THE_CACHE })),
);

/**
 * Adds the state to the store's types only; the reducer itself is added by `injectInto`.
 */
declare module '@/core/store/store' {
  interface FeatureSlices {
    workflows: { runs: RunsState; pending: PendingState; manual: ManualState };
  }
}
