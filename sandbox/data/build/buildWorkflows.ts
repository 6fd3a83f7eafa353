import type { WorkflowRunStatus } from '../../../src/model/workflow';
import { workflows } from '../material/workflows';
import { DAY, HOUR, MINUTE, type Scaffold, toTime } from './scaffold';
import { toWakingHours } from './toWakingHours';

/** The states of a contact's workflow runs, newest first. They are dealt to the contacts in turn. */
const histories: WorkflowRunStatus[][] = [
  ['PENDING', 'DONE', 'DONE'],
  [],
  ['PENDING', 'PENDING', 'PENDING', 'FAILED', 'DONE', 'STOPPED'],
  ['DONE'],
  [],
  ['STOPPED', 'DONE'],
];

/** Adds the company's workflows and their runs. */
export function buildWorkflows({ world, workspace, company, now }: Scaffold) {
  for (const workflow of workflows[company.key]) {
    const id = world.nextId('workflow');
    workspace.workflows.set(id, { id, ...workflow });
  }
  const all = [...workspace.workflows.values()];
  [...workspace.contacts.keys()].forEach((contactId, place) => {
    histories[place % histories.length]?.forEach((status, index) => {
      // The step has no common factor with the number of workflows, so that a contact's runs are of different ones.
      const workflow = all[(place + index * 5) % all.length];
      if (!workflow) return;
      const id = world.nextId('workflow-run');
      // The newest run began some hours ago, and each earlier one days before the next.
      const age = HOUR + (place % 5) * HOUR + (place % 50) * 7 * MINUTE + index * (index * 3 * DAY + 19 * HOUR);
      workspace.workflowRuns.set(id, {
        id,
        workflowId: workflow.id,
        contactId,
        status,
        startedAt: toTime(toWakingHours(now - age, 'colleague')),
      });
    });
  });
}
