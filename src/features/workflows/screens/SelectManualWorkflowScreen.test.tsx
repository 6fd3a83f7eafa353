import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { beginAnew, platform } from '@/core/api/testing/platform';
import '@/core/store/account/account';
import '../state/workflows';
import { store } from '@/core/store/store';
import { continueConversation } from '@/features/composer/actions/newConversation';
import { write } from '@/features/composer/state/composers';
import { pressTwice } from '../../../../test/pressTwice';
import { renderRoutes } from '../../../../test/renderRoutes';
import { selectManualWorkflow } from '../actions/selectManualWorkflow';
import SelectManualWorkflow from './SelectManualWorkflowScreen';

beginAnew();

test('a new conversation offers its workflows as soon as its first message has created it', async () => {
  const { open } = renderRoutes({ Menu: () => null, SelectManualWorkflow });
  const { workspace } = platform;
  const [{ id, contactId } = { id: '', contactId: '' }] = workspace.conversations.values();
  const request = 'POST /v1/workflow-manual-runs';
  store.dispatch(write({ id: 'new:whatsapp:1', text: 'Hi' }));
  await open('Menu');
  await act(async () => selectManualWorkflow('new:whatsapp:1', contactId));
  await screen.findByText('No automations found');
  act(() => continueConversation('new:whatsapp:1', id));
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
