import { createEntityAdapter, createSelector, createSlice, type EntityState } from '@reduxjs/toolkit';
import { isOutcomeUnknown } from '@/core/api/errors';
import type { RootState } from '@/core/store/store';
import type { WorkflowRun } from '@/model/workflow';
import { getPendingWorkflowRuns, startManualWorkflow } from './actions';
import { byStart } from './runs';

/**
 * A running workflow. Until the platform lists the run, one that was just started has the workflow's id as its `id`,
 * and no status.
 */
type PendingRun = Pick<WorkflowRun, 'id' | 'workflowId' | 'timestamp'> & Partial<WorkflowRun>;

/**
 * A workflow that the user has started. `missedBy` is set when the request to start it has ended without a refusal: the
 * ids of loads that ran at that moment, so their answers may not have it yet. `isUnsure`: it got no clear answer.
 */
type Start = { requestId: string; run: PendingRun; missedBy?: string[]; isUnsure?: boolean };

type ContactPending = {
  workflows: EntityState<PendingRun, string>;
  starts: Start[];
  /** The ids of running requests. */
  loads: string[];
};
export type PendingState = Record<string, ContactPending | undefined>;

const adapter = createEntityAdapter<PendingRun>({ sortComparer: byStart });
const { selectAll } = adapter.getSelectors();

const NO_RUNS: PendingRun[] = [];

function provide(state: PendingState, contactId: string): ContactPending {
  state[contactId] ??= { workflows: adapter.getInitialState(), starts: [], loads: [] };
  return state[contactId];
}

function endLoad(entry: ContactPending, requestId: string) {
  entry.loads = entry.loads.filter((id) => id !== requestId);
}

type StartMeta = { arg: { contactId?: string }; requestId: string };

function confirmStart(state: PendingState, { arg, requestId }: StartMeta, isUnsure = false) {
  const entry = state[arg.contactId ?? ''];
  const start = entry?.starts.find((one) => one.requestId === requestId);
  if (entry && start) Object.assign(start, { missedBy: [...entry.loads], isUnsure });
}

const initialState: PendingState = {};

/** The running workflows, by contact id. */
export const pending = createSlice({
  name: 'workflowPendingRuns',
  initialState,
  reducers: {},
  extraReducers: (builder) => {
    builder
      .addCase(getPendingWorkflowRuns.pending, (state, { meta }) => {
        provide(state, meta.arg.contactId).loads.push(meta.requestId);
      })
      .addCase(getPendingWorkflowRuns.fulfilled, (state, { payload, meta }) => {
        const entry = provide(state, meta.arg.contactId);
        endLoad(entry, meta.requestId);
        // If `provide` has just created the table, `setAll` does not change it but returns a new one.
        entry.workflows = adapter.setAll(entry.workflows, payload);
        entry.starts = entry.starts.filter(({ missedBy }) => !missedBy || missedBy.includes(meta.requestId));
      })
      .addCase(getPendingWorkflowRuns.rejected, (state, { meta }) => {
        endLoad(provide(state, meta.arg.contactId), meta.requestId);
      })
      .addCase(startManualWorkflow.pending, (state, { meta: { arg, requestId } }) => {
        if (!arg.contactId) return;
        const { id } = arg.workflow;
        const run = { id, workflowId: id, timestamp: new Date().toISOString() };
        provide(state, arg.contactId).starts.push({ requestId, run });
      })
      .addCase(startManualWorkflow.fulfilled, (state, { meta }) => confirmStart(state, meta))
      .addCase(startManualWorkflow.rejected, (state, { payload, meta }) => {
        // Without an answer it may be running. Show it as running until the next load, so that it is not started twice.
        if (isOutcomeUnknown(payload)) return confirmStart(state, meta, true);
        const entry = state[meta.arg.contactId ?? ''];
        if (entry) entry.starts = entry.starts.filter(({ requestId }) => requestId !== meta.requestId);
      });
  },
});

/** Starts without a clear answer. The running workflows have to be loaded again. */
export const getUnsureStarts = (state: PendingState) =>
  Object.entries(state).flatMap(([contactId, entry]) =>
    (entry?.starts ?? []).flatMap(({ requestId, isUnsure }) => (isUnsure ? [{ requestId, contactId }] : [])),
  );

const getEntry = (state: RootState, contactId?: string) => (contactId ? state.workflows.pending[contactId] : undefined);
const getRuns = createSelector([getEntry], (entry) => {
  if (!entry) return NO_RUNS;
  const listed = selectAll(entry.workflows);
  const started = entry.starts.filter(({ run }) => !listed.some(({ workflowId }) => workflowId === run.workflowId));
  return [...started.map(({ run }) => run).reverse(), ...listed];
});

export const pendingSelectors = {
  /** Newest first. */
  getPendingWorkflowRuns: getRuns,
  getPendingWorkflowRunsSize: (state: RootState, contactId?: string) => getRuns(state, contactId).length,
};
