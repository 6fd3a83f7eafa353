/*
 * Keeps the workflow runs of each contact in the store, newest first, with the load state and the
 * page reached. A load passes through `begin` and `end` with its request id, and its items go into
 * the `records` table, which also handles the change made by stopping a run. The selectors look up
 * an entry by contact id and derive sections, counts and paging from it. A contact without an
 * entry reads as an empty list.
 */
import { createSelector, createSlice } from '@reduxjs/toolkit';
import { getListReach } from '@/core/store/lists';
import { begin, createHelpersSelector, end, IDLE, type Loading } from '@/core/store/loading';
import { createRecords } from '@/core/store/records';
import type { Records } from '@/core/store/recordTable';
import type { RootState } from '@/core/store/store';
import { EMPTY_PAGE, type Page } from '@/model/page';
import type { WorkflowRun } from '@/model/workflow';
import { getWorkflowRuns, stopWorkflow } from './actions';

type ContactRuns = Loading & { page: Page; workflows: Records<WorkflowRun> };
export type RunsState = Record<string, ContactRuns | undefined>;

/** Sorts the newest first. */
export const byStart = (a: { timestamp: string }, b: { timestamp: string }) =>
  Date.parse(b.timestamp) - Date.parse(a.timestamp);

const records = createRecords<WorkflowRun>({ sortComparer: byStart });
const { selectAll } = records.getSelectors();

/**
 * One shared array, so that a contact without runs gives the same reference each time and the
 * selectors built on it need not compute again.
 */
const NO_RUNS: WorkflowRun[] = [];

/**
 * Returns the entry of a contact and creates it on first use, so an answer can be stored even if
 * no `pending` action came before it. `IDLE` is spread into a new object to give each contact its
 * own load state.
 */
function provide(state: RunsState, contactId: string): ContactRuns {
  state[contactId] ??= { ...IDLE, page: EMPTY_PAGE, workflows: records.getInitialState() };
  return state[contactId];
}

const initialState: RunsState = {};

/** The running and the ended workflows, by contact id. */
export const runs = createSlice({
  name: 'workflowRuns',
  initialState,
  reducers: {},
  extraReducers: (builder) => {
    builder
      .addCase(getWorkflowRuns.pending, (state, { meta }) => {
        begin(provide(state, meta.arg.contactId), meta.requestId);
      })
      .addCase(getWorkflowRuns.fulfilled, (state, { payload, meta }) => {
        const entry = provide(state, meta.arg.contactId);
        end(entry, meta);
        // A reload with `keepPage` starts at page 0 again, so its page would send the paging back.
        // If the next page is 2 and the reload answers with 1, it has to stay 2.
        if (!meta.arg.keepPage) entry.page = payload.page;
        records.answer(entry.workflows, meta.requestId, payload.items);
      })
      .addCase(getWorkflowRuns.rejected, (state, { meta }) => {
        end(provide(state, meta.arg.contactId), meta);
      });

    records.addLoad(builder, getWorkflowRuns, (state, { contactId }) => provide(state, contactId).workflows);
    // The argument has no contact id of its own, so the table is found through the contact inside
    // the run.
    records.addChange(builder, stopWorkflow, (state, { run }) => provide(state, run.contact.id).workflows, {
      getIds: ({ run }) => [run.id],
      // Only if it is still running: a live event may have told that it has ended.
      apply: ({ status }) => ({ status: status === 'PENDING' ? 'STOPPED' : status }),
    });
  },
});

/** Runs for which a request to stop them got no answer. They have to be loaded again. */
export const getUnsureRuns = (state: RunsState) =>
  Object.values(state).flatMap((entry) => (entry ? records.getUnsure(entry.workflows) : []));

const getEntry = (state: RootState, contactId?: string) => (contactId ? state.workflows.runs[contactId] : undefined);
const getRuns = createSelector(
  [(state: RootState, contactId?: string) => getEntry(state, contactId)?.workflows],
  (table) => (table ? selectAll(table) : NO_RUNS),
);

export type RunsSection = { kind: 'active' | 'completed'; data: (WorkflowRun & { isLast?: boolean })[] };

/**
 * Copies only the last run to mark it; the others stay the same objects. It has to be called after
 * filtering, so that each section gets its own last run.
 */
const markLast = (list: WorkflowRun[]) =>
  list.map((run, index) => (index === list.length - 1 ? { ...run, isLast: true } : run));

export const runsSelectors = {
  getWorkflowRunsHelpers: createHelpersSelector(getEntry),
  getWorkflowRunsPage: (state: RootState, contactId?: string) => getEntry(state, contactId)?.page ?? EMPTY_PAGE,
  getWorkflowRunsReach(state: RootState, contactId?: string) {
    const { page, workflows } = getEntry(state, contactId) ?? { page: EMPTY_PAGE };
    // Runs are never deleted, so each has the same index here as on the platform.
    return getListReach({ page, listed: workflows?.ids ?? [] });
  },
  /** Newest first. */
  getPendingWorkflowRuns: createSelector([getRuns], (list) => list.filter(({ status }) => status === 'PENDING')),
  getWorkflowRunsSize: (state: RootState, contactId?: string) => getRuns(state, contactId).length,
  /** Two sections: running workflows, then ended ones. Empty sections are left out. */
  getSortedWorkflowRuns: createSelector([getRuns], (list): RunsSection[] => {
    // Every status other than `PENDING` counts as ended, so a run with an unexpected status still
    // appears, under `completed`.
    const sections: RunsSection[] = [
      { kind: 'active', data: markLast(list.filter(({ status }) => status === 'PENDING')) },
      { kind: 'completed', data: markLast(list.filter(({ status }) => status !== 'PENDING')) },
    ];
    return sections.filter(({ data }) => data.length > 0);
  }),
};
