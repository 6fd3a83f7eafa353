/*
 * Starts and ends workflow runs for a contact. A run is stored as `PENDING` and later gets its
 * final status on the same record. Both steps return the same kind of event, which goes to the
 * whole workspace and carries the run in its client form.
 */
import type { WorkflowRun } from '../../../src/model/workflow';
import type { WorkflowRecord, WorkflowRunRecord, WorkspaceData, World } from '../world';
import type { Change } from './Change';

/**
 * The name is looked up at each call and is empty if the workflow no longer exists.
 */
export const toWorkflowRun = (workspace: WorkspaceData, run: WorkflowRunRecord): WorkflowRun => ({
  id: run.id,
  workflowId: run.workflowId,
  status: run.status,
  timestamp: run.startedAt,
  workflow: { name: workspace.workflows.get(run.workflowId)?.name ?? '' },
  contact: { id: run.contactId },
});

const toChange = (workspace: WorkspaceData, run: WorkflowRunRecord): Change => ({
  events: [
    {
      event: 'v1:workflow.status.changed',
      payload: { workflowRunDTO: toWorkflowRun(workspace, run) },
      to: { kind: 'workspace' },
    },
  ],
});

export function startWorkflow(world: World, workspace: WorkspaceData, workflow: WorkflowRecord, contactId: string) {
  const run: WorkflowRunRecord = {
    id: world.nextId('workflow-run'),
    workflowId: workflow.id,
    contactId,
    status: 'PENDING',
    startedAt: new Date().toISOString(),
  };
  workspace.workflowRuns.set(run.id, run);
  return { run, ...toChange(workspace, run) };
}

export function endWorkflowRun(workspace: WorkspaceData, run: WorkflowRunRecord, status: 'DONE' | 'STOPPED'): Change {
  // Set before the event is built, since the event copies the status.
  run.status = status;
  return toChange(workspace, run);
}
