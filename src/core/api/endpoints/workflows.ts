/*
 * Reads the workflow runs of a contact and the workflows that can be started by hand in a
 * conversation, and starts or stops them. The reads pass 3000 and the caller's `cache` choice
 * through `cacheFor`; the two changes have no cache setting.
 */
import type { PagedResponse } from '@/model/page';
import type { ManualWorkflow, WorkflowRun, WorkflowRunStatus } from '@/model/workflow';
import { httpClient } from '../clients';
import type { RequestOptions } from '../createHttpClient';
import { path } from '../path';
import { cacheFor } from './cacheFor';

type Options = Pick<RequestOptions, 'signal' | 'cache'>;
type RunsPage = {
  contactId: string;
  status?: WorkflowRunStatus;
  requiresAction?: boolean;
  page?: number;
  size?: number;
} & Options;

const workflow = {
  // Leaving `requiresAction` out, or passing undefined, sends true. Only an explicit false asks
  // for the other runs.
  getWorkflowRuns: ({ status, contactId, requiresAction = true, page, size, signal, cache }: RunsPage) =>
    httpClient.get<PagedResponse<WorkflowRun>>('/workflow-runs', {
      params: { status, contactId, requiresAction, page, size },
      signal,
      cache: cacheFor(3000, cache),
    }),
  getPendingWorkflowRuns: ({ contactId, signal, cache }: { contactId: string } & Options) =>
    httpClient.get<WorkflowRun[]>('/workflow-runs/pending-runs-for-contact', {
      params: { contactId },
      signal,
      cache: cacheFor(3000, cache),
    }),
  getManualWorkflows: ({ conversationId, signal, cache }: { conversationId: string } & Options) =>
    httpClient.get<ManualWorkflow[]>('/workflow-manual-runs/available-workflows', {
      params: { conversationId },
      signal,
      cache: cacheFor(3000, cache),
    }),
  // The endpoint takes a list of ids: a workflow with the id "w" is sent as `workflowIds: ["w"]`.
  startManualWorkflow: (args: { conversationId: string; workflow: { id: string } } & Pick<Options, 'signal'>) =>
    httpClient.post(
      '/workflow-manual-runs',
      { conversationId: args.conversationId, workflowIds: [args.workflow.id] },
      { signal: args.signal },
    ),
  // `async` turns the error that `path` throws for an empty id into a rejection.
  stopWorkflowRun: async (id: string) => httpClient.put(path`/workflow-runs/${id}/stopped`),
};

export const workflows = { workflow };
