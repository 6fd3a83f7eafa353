import { createEntityAdapter, createSelector, createSlice, type EntityState } from '@reduxjs/toolkit';
import { begin, end, getHelpers, IDLE, type Loading } from '@/core/store/loading';
import type { RootState } from '@/core/store/store';
import type { WorkflowRun } from '@/model/workflow';
import { getPendingWorkflowRuns, startManualWorkflow } from './actions';
import { byStart } from './runs';

/** What has just been started by hand is known by its workflow only, until the platform lists the run. */
export type PendingRun = Pick<WorkflowRun, 'id' | 'workflowId' | 'timestamp'> &
  Partial<WorkflowRun> & { name?: string };
type ContactPending = Loading & { workflows: EntityState<PendingRun, string> };
export type PendingState = Record<string, ContactPending | undefined>;

const adapter = createEntityAdapter<PendingRun>({ sortComparer: byStart });
const { selectAll } = adapter.getSelectors();

const NO_RUNS: PendingRun[] = [];

function provide(state: PendingState, contactId: string): ContactPending {
  state[contactId] ??= { ...IDLE, workflows: adapter.getInitialState() };
  return state[contactId];
}

const initialState: PendingState = {};

/** The automations under way as the platform counts them, by contact. */
export const pending = createSlice({
  name: 'workflowPendingRuns',
  initialState,
  reducers: {},
  extraReducers: (builder) => {
    builder
      .addCase(getPendingWorkflowRuns.pending, (state, { meta }) => {
        begin(provide(state, meta.arg.contactId), meta.requestId);
      })
      .addCase(getPendingWorkflowRuns.fulfilled, (state, { payload, meta }) => {
        const entry = provide(state, meta.arg.contactId);
        end(entry, meta);
        entry.workflows = adapter.setAll(entry.workflows, payload);
      })
      .addCase(getPendingWorkflowRuns.rejected, (state, { meta }) => {
        end(provide(state, meta.arg.contactId), meta);
      })
      // A contact whose automations were never loaded gets no entry: one alone would pass for the whole list.
      .addCase(startManualWorkflow.pending, (state, { meta: { arg } }) => {
        const { id, name } = arg.workflow;
        const entry = arg.contactId ? state[arg.contactId] : undefined;
        if (entry)
          adapter.upsertOne(entry.workflows, { id, name, workflowId: id, timestamp: new Date().toISOString() });
      })
      .addCase(startManualWorkflow.rejected, (state, { meta: { arg } }) => {
        const entry = arg.contactId ? state[arg.contactId] : undefined;
        if (entry) adapter.removeOne(entry.workflows, arg.workflow.id);
      });
  },
});

const getEntry = (state: RootState, contactId?: string) => (contactId ? state.workflows.pending[contactId] : undefined);
const getRuns = createSelector(
  [(state: RootState, contactId?: string) => getEntry(state, contactId)?.workflows],
  (table) => (table ? selectAll(table) : NO_RUNS),
);

export const pendingSelectors = {
  getPendingWorkflowRunsHelpers: createSelector([getEntry], getHelpers),
  /** Newest first. */
  getPendingWorkflowRuns: getRuns,
  getPendingWorkflowRunsSize: (state: RootState, contactId?: string) => getRuns(state, contactId).length,
};
