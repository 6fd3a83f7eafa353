/*
 * Tests the automations in a customer's profile: stopping one, seeing one that a colleague starts,
 * and a start that fails. `openCustomer` writes known runs into the sandbox's workspace before the
 * profile is opened, so the tests can rely on exact numbers. Results are checked on the screen
 * and, for stopping, in the platform's records too.
 */
import { expectSoon } from './support/expectSoon';
import {
  beginAtInbox,
  getCustomerName,
  getMember,
  getWorkspace,
  listOpen,
  page,
  sandbox,
  stage,
} from './support/inbox';
import { button, openChat, press, rows, shown } from './support/screen';

beginAtInbox();

/** Opens the profile of the newest chat's customer, who gets three running workflows and a finished one. */
async function openCustomer() {
  const { workflows, workflowRuns } = getWorkspace();
  const conversation = listOpen().find(({ type }) => type === 'WHATS_APP');
  const contactId = conversation?.contactId ?? '';
  // Removes the customer's existing runs, which would change the counts. A `Map` allows deleting
  // entries while it is being iterated.
  for (const run of workflowRuns.values()) if (run.contactId === contactId) workflowRuns.delete(run.id);
  // Indexes 0 to 2 become running and index 3 finished. Each started an hour before the previous
  // one, so the first is the newest.
  const runs = [...workflows.values()].slice(0, 4).map(({ id: workflowId, name }, index) => {
    const startedAt = new Date(Date.now() - index * 3_600_000).toISOString();
    const run = {
      id: `run-${index}`,
      workflowId,
      contactId,
      status: index < 3 ? 'PENDING' : 'DONE',
      startedAt,
    } as const;
    // The stored run has no name. It is added only to the returned copy, for finding the button
    // and the messages.
    workflowRuns.set(run.id, run);
    return { ...run, name };
  });
  const name = getCustomerName(contactId);
  await openChat(name);
  await press(new RegExp(name));
  return { runs, conversationId: conversation?.id };
}

test('a running automation can be stopped after a confirmation, and a refusal is shown', async () => {
  const { runs } = await openCustomer();
  const [first, second] = runs;
  await press(/Active automation/);
  await shown('Active automations that are executed').waitFor();
  const stop = button(`Cancel: ${first?.name}`);
  const dialog = page.getByRole('alertdialog');

  // A double click must not open a second dialog: after one "Back", none may be left.
  await stop.dblclick();
  await dialog.getByRole('button', { name: 'Back' }).click();
  await dialog.waitFor({ state: 'detached' });
  expect(await shown('Running').count()).toBe(3);

  // Makes the first attempt fail. The second click on the same button then has to work, which also
  // shows that a refusal leaves the automation stoppable.
  sandbox.control.fault({ request: 'PUT /v1/workflow-runs/*/stopped', status: 500 });
  await stop.click();
  await dialog.getByRole('button', { name: 'Cancel' }).click();
  await page.getByText(`Failed: ${first?.name}`).waitFor();
  await stop.click();
  await dialog.getByRole('button', { name: 'Cancel' }).click();
  await shown('Was canceled').waitFor();
  await stop.waitFor({ state: 'detached' });
  // The app shows the change before the platform has it.
  await expectSoon(() => getWorkspace().workflowRuns.get(first?.id ?? '')?.status, 'STOPPED');
  // Only the chosen run may be stopped, not the others of this customer.
  expect(getWorkspace().workflowRuns.get(second?.id ?? '')?.status).toBe('PENDING');

  // Closes the list, so that the profile's own count can be seen: 3 running less the stopped one
  // makes 2.
  await page.keyboard.press('Escape');
  await button(/^Automations/)
    .getByText('2 active')
    .waitFor();
});

test('an automation that a colleague starts appears in the open list', async () => {
  const { runs, conversationId } = await openCustomer();
  await press(/^Automations/);
  await shown('Automations already executed').waitFor();
  const { control, origin } = sandbox;
  const { id, conversations, members, workflows } = getWorkspace();
  const inboxId = conversations.get(conversationId ?? '')?.inboxId ?? '';
  // The colleague needs access to the conversation's inbox, since the request is made in their
  // name.
  const colleague = [...members.values()].find((one) => one.id !== getMember().id && one.inboxIds.includes(inboxId));
  // Takes a workflow that can be started by hand and has no run here yet, so its name on the
  // screen can only come from the new run.
  const started = [...workflows.values()].find(
    ({ id: workflowId, isManual }) => isManual && !runs.some((run) => run.workflowId === workflowId),
  );
  const { id_token } = await control.signIn({ email: colleague?.email });
  // Goes straight to the platform with the colleague's token, past the app under test, which must
  // learn of the run by itself.
  const answer = await fetch(`${origin}/v1/workflow-manual-runs`, {
    method: 'POST',
    headers: {
      authorization: `Bearer ${id_token}`,
      'content-type': 'application/json',
      'x-corvaline-workspace-id': id,
    },
    body: JSON.stringify({ conversationId, workflowIds: [started?.id] }),
  });
  expect(answer.status).toBe(200);
  await shown(started?.name ?? '').waitFor();
  // The three prepared runs and the new one.
  expect(await shown('Running').count()).toBe(4);
  expect(stage.errors).toEqual([]);
});

test('an automation that could not be started is not shown as running', async () => {
  const { workflowRuns } = getWorkspace();
  // Without other runs, the notice awaited below can only belong to the automation started here.
  workflowRuns.clear();
  await rows().first().click();
  await press('More actions');
  await press('Automations');
  // The delay keeps the request open for half a second, so that the notice can be seen before the
  // failure removes it.
  sandbox.control.fault({ request: 'POST /v1/workflow-manual-runs', status: 500, delay: 500 });
  await press(/^Lieferung ankündigen/);
  await shown('Automation is currently running here').waitFor();
  await page.getByText('Failed: Lieferung ankündigen').waitFor();
  await shown('Automation is currently running here').waitFor({ state: 'detached' });
});
