/*
 * Serves the workflow runs of contacts: listing them, stopping them and starting them by hand.
 * Nothing is really executed: a started run stays PENDING until it is stopped or a timer set at
 * its start ends it as DONE. Both ways go through `endWorkflowRun` and check for PENDING first, so
 * a run ends only once.
 */
import { announce } from '../data/changes/Change';
import { endWorkflowRun, startWorkflow, toWorkflowRun } from '../data/changes/workflowChanges';
import type { Call, Endpoints } from '../server/api';
import { paged } from '../server/paged';
import { Refusal } from '../server/Refusal';
import { find, findContact, findConversation } from './find';

/** The duration of a run that a user has started, in milliseconds. */
const DURATION = 60_000;

/** The runs of a contact, newest first. */
function getRuns(call: Call) {
  const contact = findContact(call, call.query.needed('contactId'));
  return [...call.workspace.workflowRuns.values()]
    .filter(({ contactId }) => contactId === contact.id)
    .sort((a, b) => b.startedAt.localeCompare(a.startedAt))
    .map((run) => toWorkflowRun(call.workspace, run));
}

export const workflows: Endpoints = (api) => {
  api.get('/v1/workflow-runs', (call) => {
    // The answer contains all runs of the contact, whatever this flag says. It is read only to refuse a wrong value.
    call.query.flag('requiresAction');
    // Without a status, the runs of every state are returned.
    const status = call.query.oneOf('status', ['PENDING', 'DONE', 'FAILED', 'STOPPED']);
    return paged(
      getRuns(call).filter((run) => !status || run.status === status),
      call.query,
      40,
    );
  });

  api.get('/v1/workflow-runs/pending-runs-for-contact', (call) =>
    getRuns(call).filter(({ status }) => status === 'PENDING'),
  );

  api.put('/v1/workflow-runs/:id/stopped', ({ workspace, params }) => {
    const run = find(workspace.workflowRuns, params.id, 'workflow run');
    if (run.status !== 'PENDING') throw new Refusal(409, 'This workflow run has already ended');
    announce(api, workspace, endWorkflowRun(workspace, run, 'STOPPED'));
    return undefined;
  });

  api.get('/v1/workflow-manual-runs/available-workflows', (call) => {
    // Only checks that the conversation exists; the workflows offered are the same for each one.
    findConversation(call, call.query.needed('conversationId'));
    return [...call.workspace.workflows.values()]
      .filter(({ isManual }) => isManual)
      .map(({ id, name }) => ({ id, name }));
  });

  api.post('/v1/workflow-manual-runs', (call) => {
    const { workspace, fields } = call;
    // Runs belong to a contact, so the conversation serves only to find it.
    const { contactId } = findConversation(call, fields.text('conversationId'));
    // All workflows are resolved before the first one starts. If the second of two ids is unknown,
    // the request is refused and nothing runs. A workflow that exists but is not manual gets the
    // same refusal as a missing one.
    const chosen = fields.texts('workflowIds').map((id) => {
      const workflow = workspace.workflows.get(id);
      if (!workflow?.isManual) throw new Refusal(404, `There is no workflow "${id}" to be started by hand`);
      return workflow;
    });
    if (chosen.length === 0) throw new Refusal(400, 'No workflow was named');
    for (const workflow of chosen) {
      const change = startWorkflow(api.world, workspace, workflow, contactId);
      announce(api, workspace, change);
      // The user may stop the run before the 60 seconds are over, so the timer looks at the status
      // again when it fires. Without this, a stopped run would turn to DONE.
      api.after(DURATION, () => {
        if (change.run.status === 'PENDING') announce(api, workspace, endWorkflowRun(workspace, change.run, 'DONE'));
      });
    }
    return undefined;
  });
};
