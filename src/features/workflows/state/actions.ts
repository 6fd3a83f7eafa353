import type { CacheOption } from '@/core/api/createHttpClient';
import { RestApi } from '@/core/api/RestApi';
import { createAppThunk } from '@/core/store/store';
import { orTellRefusal } from '@/design/toasts/orTellRefusal';
import { WF_RUNS_V1_DEFAULT_SIZE_PER_PAGE } from '@/model/pageSizes';
import type { ManualWorkflow, WorkflowRun } from '@/model/workflow';

// Several slices handle these actions. To avoid circular imports this file must import no slice.

/** `keepPage` loads the shown workflows again without changing which page is loaded next. */
type RunsArgument = { contactId: string; page: number; size?: number; keepPage?: boolean };

export const getWorkflowRuns = createAppThunk(
  'workflows/getWorkflowRuns',
  async ({ contactId, page, size }: RunsArgument, { signal }) => {
    const request = { contactId, page, size: size || WF_RUNS_V1_DEFAULT_SIZE_PER_PAGE, signal };
    const { data } = await RestApi.workflow.getWorkflowRuns(request);
    return data;
  },
);

export const getPendingWorkflowRuns = createAppThunk(
  'workflows/getPendingWorkflowRuns',
  async ({ contactId, cache }: { contactId: string; cache?: CacheOption }, { signal }) => {
    const { data } = await RestApi.workflow.getPendingWorkflowRuns({ contactId, cache, signal });
    return data;
  },
);

export const getManualWorkflows = createAppThunk(
  'workflows/getManualWorkflows',
  async ({ conversationId }: { conversationId: string }, { signal }) => {
    const { data } = await RestApi.workflow.getManualWorkflows({ conversationId, signal });
    return data;
  },
);

/** Creates a thunk whose change shows at once. If the platform refuses it, an error message names the workflow. */
const createChange = <Argument>(
  type: string,
  getName: (argument: Argument) => string,
  send: (argument: Argument) => Promise<unknown>,
) =>
  createAppThunk(type, async (argument: Argument) => {
    await orTellRefusal(
      () => getName(argument),
      () => send(argument),
    );
  });

export const stopWorkflow = createChange(
  'workflows/stopWorkflow',
  ({ run }: { run: WorkflowRun }) => run.workflow.name,
  ({ run }) => RestApi.workflow.stopWorkflowRun(run.id),
);

export const startManualWorkflow = createChange(
  'workflows/startManualWorkflow',
  ({ workflow }: { conversationId: string; workflow: ManualWorkflow; contactId?: string }) => workflow.name,
  ({ conversationId, workflow }) => RestApi.workflow.startManualWorkflow({ conversationId, workflow }),
);
