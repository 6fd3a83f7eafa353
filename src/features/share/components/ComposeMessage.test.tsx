import { fireEvent, screen, waitFor } from '@testing-library/react';
import '@/app/slices';
import { beginAnew, platform } from '@/core/api/testing/platform';
import { store } from '@/core/store/store';
import { addNewConversation } from '@/features/inbox/state/inbox';
import { shareBridge } from '@/platform/shareBridge';
import { pressTwice } from '../../../../test/pressTwice';
import { renderRoutes } from '../../../../test/renderRoutes';
import { Share } from '../screens/Share';

beginAnew();

test('presses on the button until the sheet has gone send one message', async () => {
  const { conversations } = platform.workspace;
  const conversation = [...conversations.values()].find(({ type }) => type === 'SMS');
  if (!conversation) throw new Error('There is no conversation');
  const { id, type } = conversation;
  store.dispatch(addNewConversation({ id, type }));
  const { open, routes } = renderRoutes({ Share });
  await open('Share', { conversationId: id });
  fireEvent.change(await screen.findByRole('textbox'), { target: { value: 'Look' } });

  const button = screen.getByRole('button', { name: 'Share' });
  await waitFor(async () => {
    await pressTwice(button);
    expect(routes()).toEqual(['Main']);
  });
  expect(platform.control.received('POST /v4/messages')).toMatchObject([{ status: 200 }]);
});

test('the sheet tells if the shared text and files cannot be read', async () => {
  jest.spyOn(shareBridge, 'getItems').mockRejectedValueOnce(new Error('No access'));
  await renderRoutes({ Share }).open('Share', { conversationId: '' });
  await screen.findByText('Sorry, something went wrong');
});

test('the sheet tells if one of the shared files cannot be read, and shows the others', async () => {
  const files = ['', '/shared/plan.pdf'].map((value) => ({ type: 'file', value }));
  jest.spyOn(shareBridge, 'getItems').mockResolvedValueOnce(files);
  await renderRoutes({ Share }).open('Share', { conversationId: '' });
  await screen.findByText('Sorry, something went wrong');
  screen.getByText('plan.pdf');
});
