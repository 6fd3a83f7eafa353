/*
 * Tests the three workflow slices together on the store of the app. Most thunk actions are
 * dispatched by hand with chosen request ids, so a test decides in which order requests begin and
 * are answered. The results are read through the selectors that the screens use. The bare import
 * of `./workflows` is needed, because it puts the reducers into the store.
 */
import { waitFor } from '@testing-library/react';
import { RestApi } from '@/core/api/RestApi';
import { reset } from '@/core/store/lifecycle';
import { store } from '@/core/store/store';
import type { WorkflowRun, WorkflowRunStatus } from '@/model/workflow';
import {
  getManualWorkflows,
  getPendingWorkflowRuns,
  getWorkflowRuns,
  startManualWorkflow,
  stopWorkflow,
} from './actions';
import { manualSelectors } from './manual';
import { pendingSelectors } from './pending';
import { runsSelectors } from './runs';
import './workflows';

const contactId = 'k';
const conversationId = 'c';
const failure = new Error('refused');
/**
 * `day` must have one digit, because the timestamp already puts a 0 before it. The workflow id
 * differs from the run id, so `a` belongs to `w-a`.
 */
const toRun = (id: string, status: WorkflowRunStatus, day: number): WorkflowRun => ({
  id,
  status,
  workflowId: `w-${id}`,
  timestamp: `2024-03-0${day}T09:00:00.000Z`,
  workflow: { name: id },
  contact: { id: contactId },
});
/**
 * Reads the state anew at each call, so a result reflects the dispatches made so far.
 */
const select = <Result>(selector: (state: ReturnType<typeof store.getState>, id: string) => Result) =>
  selector(store.getState(), contactId);
/** The beginning of a load of the running workflows, and its answer. */
const ask = (requestId: string) => store.dispatch(getPendingWorkflowRuns.pending(requestId, { contactId }));
/**
 * Here the run id and the workflow id are equal: the spread sets `w-Call`, and the `workflowId`
 * after it replaces that with `Call`.
 */
const answer = (requestId: string, ...running: string[]) =>
  store.dispatch(
    getPendingWorkflowRuns.fulfilled(
      running.map((workflowId) => ({ ...toRun(workflowId, 'PENDING', 1), workflowId })),
      requestId,
      { contactId },
    ),
  );
const getSections = () =>
  select(runsSelectors.getSortedWorkflowRuns).map(({ kind, data }) => ({
    kind,
    ids: data.map(({ id }) => id),
    last: data.filter(({ isLast }) => isLast).map(({ id }) => id),
  }));

// All tests share one store and the same contact id, so the runs of one test would otherwise show
// up in the next.
beforeEach(() => {
  store.dispatch(reset.fulfilled(true, ''));
});

test('runs are grouped by status, newest first; a refresh does not change the next page', () => {
  expect(getSections()).toEqual([]);
  const first = { contactId, page: 1 };
  // The days 1, 4 and 2 are out of order to prove the sorting. `WAITING` is not a known status,
  // hence the cast, and must still be listed among the ended runs.
  const items = [toRun('old', 'DONE', 1), toRun('odd', 'WAITING' as never, 4), toRun('on', 'PENDING', 2)];
  store.dispatch(getWorkflowRuns.fulfilled({ items, page: { current: 1, next: 2, previous: 0 } }, '1', first));
  const reload = { contactId, page: 0, keepPage: true };
  // This answer has only `new`. The three earlier runs must stay in the list, since a load of one
  // page adds to the table and does not replace it.
  const news = { items: [toRun('new', 'PENDING', 5)], page: { current: 0, next: 1, previous: null } };
  store.dispatch(getWorkflowRuns.fulfilled(news, '2', reload));
  expect(getSections()).toEqual([
    { kind: 'active', ids: ['new', 'on'], last: ['on'] },
    { kind: 'completed', ids: ['odd', 'old'], last: ['old'] },
  ]);
  // The reload answered with 1 as its next page, but `keepPage` leaves the 2 of the first load.
  expect(select(runsSelectors.getWorkflowRunsPage).next).toBe(2);
});

test('a stopped run shows at once, and runs again if the platform refuses, unless it has ended meanwhile', () => {
  const run = toRun('a', 'PENDING', 1);
  const page = { current: 0, next: null, previous: null };
  const load = (status: WorkflowRunStatus) =>
    store.dispatch(getWorkflowRuns.fulfilled({ items: [{ ...run, status }], page }, '1', { contactId, page: 0 }));
  const getStatus = () => select(runsSelectors.getSortedWorkflowRuns)[0]?.data[0]?.status;
  const arg = { run };
  load('PENDING');
  store.dispatch(stopWorkflow.pending('2', arg));
  expect(getStatus()).toBe('STOPPED');
  store.dispatch(stopWorkflow.rejected(failure, '2', arg));
  expect(getStatus()).toBe('PENDING');

  // Now a load answers between the stop and its refusal. `DONE` must win both times: the pending
  // stop changes only a `PENDING` run, and the refusal must not bring back the status from before
  // the stop.
  store.dispatch(stopWorkflow.pending('3', arg));
  load('DONE');
  expect(getStatus()).toBe('DONE');
  store.dispatch(stopWorkflow.rejected(failure, '3', arg));
  expect(getStatus()).toBe('DONE');
});

test('a started workflow shows as running until the platform refuses it or has listed the runs again', async () => {
  const workflows = ['Bye', 'about', 'Call'].map((name) => ({ id: name, name }));
  store.dispatch(getManualWorkflows.fulfilled(workflows, '1', { conversationId }));
  const getRows = (query = '') =>
    manualSelectors.getQueriedManualWorkflows(store.getState(), conversationId, contactId, query);
  const getNames = (query?: string) => getRows(query).map(({ name }) => name);
  const getRunning = () => getRows().flatMap(({ name, pending }) => (pending ? name : []));
  const arg = { conversationId, contactId, workflow: { id: 'Bye', name: 'Bye' } };

  store.dispatch(startManualWorkflow.pending('2', arg));
  // Sorting ignores case. By character codes `about` would come last, after the capitals.
  expect(getNames()).toEqual(['about', 'Bye', 'Call']);
  expect([getNames('abot'), getNames('xyz')]).toEqual([['about'], []]);
  expect(getRunning()).toEqual(['Bye']);
  store.dispatch(startManualWorkflow.rejected(failure, '2', arg));
  expect(getRunning()).toEqual([]);

  store.dispatch(startManualWorkflow.pending('3', arg));
  // Only a load that began after the start was confirmed is sure to have the new run.
  ask('before');
  // The start has no answer yet, so its `missedBy` is unset and this load leaves it in place,
  // although it does not list `Bye`.
  answer('before', 'Call');
  ask('during');
  // No live event follows if the workflow has already ended, so this load has to begin by itself.
  const load = jest.spyOn(RestApi.workflow, 'getPendingWorkflowRuns').mockResolvedValue({ data: [] } as never);
  // At this moment `during` is still running, so it is noted in `missedBy`.
  store.dispatch(startManualWorkflow.fulfilled(undefined, '3', arg));
  answer('during', 'Call');
  expect(getRunning()).toEqual(['Bye', 'Call']);
  // The mocked load began after the start was confirmed, so its empty answer removes the start of
  // `Bye` as well as the listed `Call`.
  await waitFor(() => expect(getRunning()).toEqual([]));
  load.mockRestore();
});

test('the answer of an older load that arrives late does not bring back a workflow that has ended', () => {
  ask('older');
  ask('newer');
  answer('newer', 'on');
  // The answer to `newer` has also taken `older` out of `loads`. Its id is no longer found there,
  // so this answer is dropped and `ended` stays away.
  answer('older', 'ended', 'on');
  expect(select(pendingSelectors.getPendingWorkflowRuns).map(({ workflowId }) => workflowId)).toEqual(['on']);
});

test('the end of an older load does not end a newer one, and an aborted load is no error', () => {
  const arg = { contactId, page: 0 };
  const getHelpers = () => select(runsSelectors.getWorkflowRunsHelpers);
  store.dispatch(getWorkflowRuns.pending('1', arg));
  store.dispatch(getWorkflowRuns.pending('2', arg));
  // Request 2 has taken over the load state, so the failure of request 1 neither ends the loading
  // nor counts as an error.
  store.dispatch(getWorkflowRuns.rejected(failure, '1', arg));
  expect(getHelpers()).toEqual({ isLoading: true, isError: false, isLoaded: false });
  store.dispatch(getWorkflowRuns.rejected(failure, '2', arg));
  expect(getHelpers()).toEqual({ isLoading: false, isError: true, isLoaded: false });
  store.dispatch(getWorkflowRuns.pending('3', arg));
  // The error of request 2 is gone too: a new load that is aborted leaves the state idle.
  store.dispatch(getWorkflowRuns.rejected(new DOMException('', 'AbortError'), '3', arg));
  expect(getHelpers()).toEqual({ isLoading: false, isError: false, isLoaded: false });
});
