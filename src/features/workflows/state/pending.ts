import { createEntityAdapter, createSelector, createSlice, type EntityState } from '@reduxjs/toolkit';
import { isOutcomeUnknown } from '@/core/api/errors';
import type { RootState } from '@/core/store/store';
import type { WorkflowRun } from '@/model/workflow';
import { getPendingWorkflowRuns, startManualWorkflow } from './actions';
import { byStart } from './runs';

/**
 * A running workflow. Until the platform lists the run, one that was just started has the workflow's id as its `id`,
 * and nothing else.
 */
type PendingRun = Pick<WorkflowRun, 'id' | 'workflowId'> & Partial<WorkflowRun>;

/**
 * A workflow that the user has started. `missedBy` is set when the request to start it has ended without a refusal: the
 * ids of loads that ran at that moment, so their answers may not have it yet.
 */
type Start = { requestId: string; run: PendingRun; missedBy?: string[] };

type ContactPending = {
  workflows: EntityState<WorkflowRun, string>;
  starts: Start[];
  /** The ids of running requests, oldest first. An answer also ends those before its own. */
  loads: string[];
};
export type PendingState = Record<string, ContactPending | undefined>;

const adapter = createEntityAdapter<WorkflowRun>({ sortComparer: byStart });
const { selectAll } = adapter.getSelectors();

const NO_RUNS: PendingRun[] = [];

function provide(state: PendingState, contactId: string): ContactPending {
  state[contactId] ??= { workflows: adapter.getInitialState(), starts: [], loads: [] };
  return state[contactId];
}

type StartMeta = { arg: { contactId?: string }; requestId: string };

/** Keeps a start that was not refused until a load that begins from now on has answered. */
function keepStart(state: PendingState, { arg, requestId }: StartMeta) {
  const entry = state[arg.contactId ?? ''];
  const start = entry?.starts.find((one) => one.requestId === requestId);
  if (entry && start) start.missedBy = [...entry.loads];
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
        const index = entry.loads.indexOf(meta.requestId);
        // A later load was answered first: this older answer would bring back workflows that have ended since.
        if (index < 0) return;
        entry.loads.splice(0, index + 1);
        adapter.setAll(entry.workflows, payload);
        entry.starts = entry.starts.filter(({ missedBy }) => !missedBy || missedBy.includes(meta.requestId));
      })
      .addCase(getPendingWorkflowRuns.rejected, (state, { meta }) => {
        const entry = provide(state, meta.arg.contactId);
        entry.loads = entry.loads.filter((id) => id !== meta.requestId);
      })
      .addCase(startManualWorkflow.pending, (state, { meta: { arg, requestId } }) => {
        if (!arg.contactId) return;
        const { id } = arg.workflow;
        provide(state, arg.contactId).starts.push({ requestId, run: { id, workflowId: id } });
      })
      .addCase(startManualWorkflow.fulfilled, (state, { meta }) => keepStart(state, meta))
      .addCase(startManualWorkflow.rejected, (state, { payload, meta }) => {
        // Without an answer it may be running. Show it as running until the next load, so that it is not started twice.
        if (isOutcomeUnknown(payload)) return keepStart(state, meta);
        const entry = state[meta.arg.contactId ?? ''];
        if (entry) entry.starts = entry.starts.filter(({ requestId }) => requestId !== meta.requestId);
      });
  },
});

/**
 * Starts that were not refused. Only another load tells whether they still run: the last live event of a quick workflow
 * can arrive before the answer to its start.
 */
export const getUnsureStarts = (state: PendingState) =>
  Object.entries(state).flatMap(([contactId, entry]) =>
    (entry?.starts ?? []).flatMap(({ requestId, missedBy }) => (missedBy ? [{ requestId, contactId }] : [])),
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
