/*
 * Drives the share sheet as a user would, with the real store and the simulated platform behind
 * it. Two tests write a message and press Share, watching the button, the routes and the requests;
 * the other two replace shareBridge.getItems to see how unreadable items are reported. Errors are
 * looked for as text on the screen, since the sheet shows them itself.
 */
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

/** Opens the sheet for a conversation, and writes a message. */
async function write() {
  const { conversations } = platform.workspace;
  const conversation = [...conversations.values()].find(({ type }) => type === 'SMS');
  if (!conversation) throw new Error('There is no conversation');
  const { id, type } = conversation;
  // The sheet looks the conversation up in the store by its id. If it were not there, pressing
  // Share would close the sheet without sending.
  store.dispatch(addNewConversation({ id, type }));
  const { open, routes } = renderRoutes({ Share });
  await open('Share', { conversationId: id });
  fireEvent.change(await screen.findByRole('textbox'), { target: { value: 'Look' } });
  return { button: screen.getByRole('button', { name: 'Share' }), routes };
}

test('presses on the button until the sheet has gone send one message', async () => {
  const { button, routes } = await write();
  // waitFor repeats its callback until the route check passes, so the presses go on while the
  // message is sent and while the sheet closes.
  await waitFor(async () => {
    await pressTwice(button);
    expect(routes()).toEqual(['Main']);
  });
  // The array must match in length too, so a second request would fail the test.
  expect(platform.control.received('POST /v4/messages')).toMatchObject([{ status: 200 }]);
});

test('the sheet cannot be closed while it sends, and tells if the message is refused', async () => {
  const { button, routes } = await write();
  const request = 'POST /v4/messages';
  const answer = Promise.withResolvers<void>();
  // The refusal is held until the promise resolves, which keeps the sheet in its sending state for
  // the checks between.
  platform.control.fault({ request, status: 409, hold: answer.promise });
  fireEvent.click(button);
  await waitFor(() => expect(platform.control.received(request)).toHaveLength(1));
  fireEvent.keyDown(document.body, { key: 'Escape' });
  // A sheet that is closing takes no more presses.
  expect(getComputedStyle(screen.getByRole('dialog')).pointerEvents).toBe('auto');
  answer.resolve();
  await screen.findByText('Message was not sent.');

  // The failure has ended the busy state, so the same key that was ignored before now closes the
  // sheet.
  fireEvent.keyDown(document.body, { key: 'Escape' });
  await waitFor(() => expect(routes()).toEqual(['Main']));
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
