import type { WorkflowRun } from '@/model/workflow';

/** The newest running automations of a contact. Draws nothing until automations can be loaded. */
export const ActiveWorkflows = (_: { workflows: WorkflowRun[] }) => null;
