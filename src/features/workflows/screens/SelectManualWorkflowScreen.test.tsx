import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { beginAnew, platform } from '@/core/api/testing/platform';
import '@/core/store/account/account';
import '../state/workflows';
import { realIds } from '@/features/composer/state/composer';
import { pressTwice } from '../../../../test/pressTwice';
import { renderRoutes } from '../../../../test/renderRoutes';
import { selectManualWorkflow } from '../actions/selectManualWorkflow';
import SelectManualWorkflow from './SelectManualWorkflowScreen';

beginAnew();

test('a workflow is started in the conversation that the first message creates while the list is open', async () => {
  const { open } = renderRoutes({ Menu: () => null, SelectManualWorkflow });
  const { workspace } = platform;
  const [{ id, contactId } = { id: '', contactId: '' }] = workspace.conversations.values();
  const request = 'POST /v1/workflow-manual-runs';
  await open('Menu');
  await act(async () => selectManualWorkflow('new:whatsapp:1', contactId));
  const retry = await screen.findByText('Try again');
  realIds.set('new:whatsapp:1', id);
  fireEvent.click(retry);
  const workflow = [...workspace.workflows.values()].find(({ isManual }) => isManual);
  fireEvent.click(await screen.findByRole('button', { name: workflow?.name }));
  await waitFor(() => expect(platform.control.received(request)).toMatchObject([{ status: 200 }]));
});

test('the chosen workflow is started once, and a running one cannot be started again', async () => {
  const { open, routes } = renderRoutes({ Menu: () => null, SelectManualWorkflow });
  const { workspace } = platform;
  const [conversation] = workspace.conversations.values();
  const { id = '', contactId = '' } = conversation ?? {};
  const count = platform.startCounting();
  const choose = async (name: string | RegExp) => {
    await open('Menu');
    await act(async () => selectManualWorkflow(id, contactId));
    await pressTwice(await screen.findByRole('button', { name }));
    await waitFor(() => expect(routes()).toEqual(['Main']));
  };
  const manual = [...workspace.workflows.values()].filter(({ isManual }) => isManual);
  const isRunning = (workflowId: string) =>
    [...workspace.workflowRuns.values()].some(
      (run) => run.contactId === contactId && run.workflowId === workflowId && run.status === 'PENDING',
    );
  const [first, second] = manual.filter((workflow) => !isRunning(workflow.id));
  const start = async ({ id: workflowId, name } = { id: '', name: '' }) => {
    await choose(name);
    await waitFor(() => expect(isRunning(workflowId)).toBe(true));
  };

  await start(first);
  await choose(new RegExp(`^${first?.name}.+`));
  // By the time that this one runs, a wrong request for the first one would have arrived too.
  await start(second);
  expect(count('POST /v1/workflow-manual-runs')).toBe(2);
});
