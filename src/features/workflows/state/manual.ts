import { createEntityAdapter, createSelector, createSlice, type EntityState } from '@reduxjs/toolkit';
import { fuzzySearch } from '@/core/helpers/fuzzySearch';
import { begin, createHelpersSelector, end, IDLE, type Loading } from '@/core/store/loading';
import type { RootState } from '@/core/store/store';
import type { ManualWorkflow } from '@/model/workflow';
import { getManualWorkflows } from './actions';
import { pendingSelectors } from './pending';

type ConversationManual = Loading & { manual: EntityState<ManualWorkflow, string> };
export type ManualState = Record<string, ConversationManual | undefined>;

const adapter = createEntityAdapter<ManualWorkflow>({
  sortComparer: (a, b) => a.name.toUpperCase().localeCompare(b.name.toUpperCase()),
});
const { selectAll } = adapter.getSelectors();

/** How much a name may differ from the search: 0 allows no difference, 1 any. */
const THRESHOLD = 0.35;
const NONE: ManualWorkflow[] = [];

function provide(state: ManualState, conversationId: string): ConversationManual {
  state[conversationId] ??= { ...IDLE, manual: adapter.getInitialState() };
  return state[conversationId];
}

const initialState: ManualState = {};

/** The workflows that the user can start, by conversation id. */
export const manual = createSlice({
  name: 'manualWorkflows',
  initialState,
  reducers: {},
  extraReducers: (builder) => {
    builder
      .addCase(getManualWorkflows.pending, (state, { meta }) => {
        begin(provide(state, meta.arg.conversationId), meta.requestId);
      })
      .addCase(getManualWorkflows.fulfilled, (state, { payload, meta }) => {
        const entry = provide(state, meta.arg.conversationId);
        end(entry, meta);
        // If `provide` has just created the table, `setAll` does not change it but returns a new one.
        entry.manual = adapter.setAll(entry.manual, payload);
      })
      .addCase(getManualWorkflows.rejected, (state, { meta }) => {
        end(provide(state, meta.arg.conversationId), meta);
      });
  },
});

const getEntry = (state: RootState, conversationId?: string) =>
  conversationId ? state.workflows.manual[conversationId] : undefined;
const getWorkflows = createSelector(
  [(state: RootState, conversationId?: string) => getEntry(state, conversationId)?.manual],
  (table) => (table ? selectAll(table) : NONE),
);

/** `pending`: the workflow is already running for the contact. */
export type ManualWorkflowRow = ManualWorkflow & { pending: boolean };

export const manualSelectors = {
  getManualWorkflowsHelpers: createHelpersSelector(getEntry),
  /** The rows of the list. With a query the best match comes first. */
  getQueriedManualWorkflows: createSelector(
    [
      (state: RootState, conversationId?: string) => getWorkflows(state, conversationId),
      (state: RootState, _?: string, contactId?: string) => pendingSelectors.getPendingWorkflowRuns(state, contactId),
      (_state: RootState, _conversationId?: string, _contactId?: string, query = '') => query,
    ],
    (workflows, running, query): ManualWorkflowRow[] => {
      const runningIds = new Set(running.map(({ workflowId }) => workflowId));
      return fuzzySearch(workflows, query, ['name'], THRESHOLD).map((workflow) => ({
        ...workflow,
        pending: runningIds.has(workflow.id),
      }));
    },
  ),
};
