export type WorkflowRunStatus = 'PENDING' | 'DONE' | 'FAILED' | 'STOPPED';

export type WorkflowRun = {
  id: string;
  workflowId: string;
  status: WorkflowRunStatus;
  /** The time at which the workflow started. */
  timestamp: string;
  workflow: { name: string };
  contact: { id: string };
};

/** A workflow that users can start for a conversation. */
export type ManualWorkflow = { id: string; name: string };
