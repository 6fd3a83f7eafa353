export type WorkflowRunStatus = 'PENDING' | 'DONE' | 'FAILED' | 'STOPPED';

export type WorkflowRun = {
  id: string;
  workflowId: string;
  status: WorkflowRunStatus;
  /** The start. */
  timestamp: string;
  workflow: { name: string };
  contact: { id: string };
};

/** A workflow that may be started by hand for a conversation. */
export type ManualWorkflow = { id: string; name: string };
