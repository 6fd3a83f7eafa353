/*
 * Runs the screen for choosing a receiver against a simulated platform, on which single requests
 * can be made to fail or to answer late. The tests then check what a user would notice: the alert,
 * the rows, the retry button and the open routes.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import '@/core/store/account/account';
import { beginAnew, platform } from '@/core/api/testing/platform';
import { getUserProfile } from '@/core/store/account/actions';
import { store } from '@/core/store/store';
import { getTeamMembers } from '@/core/store/team/actions';
import { alertQueue } from '@/platform/alert';
import { answerAlert } from '../../../../test/answerAlert';
import { renderRoutes } from '../../../../test/renderRoutes';
import NewMessage from './NewMessageScreen';

beginAnew();

test('if a chat cannot be opened, an alert offers to try again', async () => {
  await store.dispatch(getUserProfile());
  // The chat screen renders nothing, because only its route matters here.
  const { open, routes } = renderRoutes({ NewMessage, TeamchatChat: () => null });
  await open('NewMessage');
  // Set before the press on 'Join', which sends this request. The test relies on the second
  // attempt getting through.
  platform.control.fault({ request: 'POST /teamchat/v1/chats/*/members', status: 500 });
  const [join] = await screen.findAllByText('Join');
  fireEvent.click(join as HTMLElement);
  await waitFor(() => expect(alertQueue.getCurrent()?.buttons).toHaveLength(2));
  // The failure leaves the user on the list.
  expect(routes()).toEqual(['Main', 'NewMessage']);
  await answerAlert('last');
  // The chat has taken the place of the list instead of lying above it.
  await waitFor(() => expect(routes()).toEqual(['Main', 'TeamchatChat']));
});

test('the list waits for the colleagues, or its rows would move while somebody presses one', async () => {
  platform.control.fault({ request: 'GET /v1/users', delay: 500 });
  await renderRoutes({ NewMessage }).open('NewMessage');
  // Once the chat request has been answered, the absence of rows can only be due to the
  // colleagues, who are still delayed.
  await waitFor(() => expect(platform.control.received('GET /teamchat/*').at(-1)?.status).toBe(200));
  expect(screen.queryAllByText('Join')).toEqual([]);
  await screen.findAllByText('Join');
});

test('a failed load of the colleagues is no longer reported once another load has brought them', async () => {
  platform.control.fault({ request: 'GET /v1/users', status: 400 });
  await renderRoutes({ NewMessage }).open('NewMessage');
  await screen.findByRole('button', { name: 'Try again' });
  // The load comes from outside the screen, and `act` lets React render its result before the
  // check.
  await act(() => store.dispatch(getTeamMembers()));
  expect(screen.queryByRole('button', { name: 'Try again' })).toBeNull();
});
