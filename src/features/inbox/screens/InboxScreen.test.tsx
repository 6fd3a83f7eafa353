/*
 * Runs the inbox against a simulated platform and checks it through both the screen and the store.
 * The tests cover a status requested by the route, failed loads and refreshes, and the scroll
 * offset after a change of status. Faults are registered just before the step that sends the
 * request, so the earlier loads succeed.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { beginWithPlatform, platform } from '@/core/api/testing/platform';
import { GlobalAppContextProvider } from '@/core/session/GlobalAppContext';
import '@/core/store/account/account';
import { getUserProfile } from '@/core/store/account/actions';
import { reset } from '@/core/store/lifecycle';
import { store } from '@/core/store/store';
import { Toast } from '@/design/toasts/Toast';
import { renderRoutes } from '../../../../test/renderRoutes';
import { updateConversationStatus } from '../state/batchActions';
import { getAppliedFilters } from '../state/filterSelectors';
import { applyFilters } from '../state/filters';
import '../state/inbox';
import { selectFilteredConversations } from '../state/selectFilteredConversations';
import { Inbox } from './InboxScreen';

beginWithPlatform();

/**
 * Gives the inbox the app context that it would otherwise lack when rendered as a bare route.
 */
const Screen = () => (
  <GlobalAppContextProvider>
    <Inbox />
  </GlobalAppContextProvider>
);

test('a screen that asks for the open conversations gets them, although the inbox shows spam', async () => {
  const { open } = renderRoutes({ Inbox: Screen });
  await open('Inbox');
  await act(async () => store.dispatch(applyFilters({ status: 'SPAM' })));
  // No tabs are shown for spam. Waiting for that proves the inbox has really left the open
  // conversations before the route is opened again.
  await waitFor(() => expect(screen.queryAllByRole('tab')).toEqual([]));

  await open('Inbox', { status: 'OPEN' });
  await screen.findByRole('tab', { name: 'Open', selected: true });
  expect(getAppliedFilters(store.getState()).status).toBe('OPEN');
});

test('a list that could not load says so below the conversations that the user has just moved there', async () => {
  const { open } = renderRoutes({ Inbox: Screen });
  await open('Inbox');
  const getIds = (status: 'OPEN' | 'DONE') => selectFilteredConversations(store.getState(), status).map(({ id }) => id);
  await waitFor(() => expect(getIds('OPEN')).toHaveLength(15));
  const ids = getIds('OPEN').slice(0, 1);
  // Puts one conversation into the done ones before that list has been loaded.
  await act(async () => store.dispatch(updateConversationStatus({ ids, status: 'DONE' })));

  // Set before the tab is pressed, so that the first load of the done conversations is the one
  // that fails.
  platform.control.fault({ request: 'GET /v6/conversations', status: 500 });
  fireEvent.click(screen.getByRole('tab', { name: 'Done' }));
  const retry = await screen.findByText('Try again');
  // Only the moved conversation is there, so the failed load neither added nor removed any.
  expect(getIds('DONE')).toEqual(ids);
  // This attempt is answered, and the list grows from 1 to 15.
  fireEvent.click(retry);
  await waitFor(() => expect(getIds('DONE')).toHaveLength(15));
});

test('a refresh that fails says so, but not in another workspace', async () => {
  const { open } = renderRoutes({ Inbox: Screen });
  await open('Inbox');
  const refresh = await screen.findByRole('button', { name: 'Refresh' });
  const request = 'GET /v6/conversations';
  platform.control.fault({ request, status: 500 });
  fireEvent.click(refresh);
  await waitFor(() => expect(Toast.getCurrent()?.props?.title).toContain('Failed: Refresh'));
  // Without this the toast of the first failure could still be visible at the last expectation.
  act(Toast.hide);

  // A promise runs its executor at once, so answer already holds resolve when it is called below.
  // Until then the failing response is held back.
  let answer = () => {};
  const hold = new Promise<void>((resolve) => {
    answer = resolve;
  });
  platform.control.fault({ request, status: 503, hold });
  fireEvent.click(refresh);
  // The refresh is still pending while the store is reset and the second workspace is entered.
  // Only then is the failure released.
  await act(async () => {
    await store.dispatch(reset());
    platform.enter(platform.workspaceIds[1]);
  });
  answer();
  // Makes sure that the failure was really sent. Otherwise the test would pass simply because
  // nothing had happened yet.
  await waitFor(() => expect(platform.control.received(request).some(({ status }) => status === 503)).toBe(true));
  // This is answered later, so the failure has arrived by then.
  await act(() => store.dispatch(getUserProfile()));
  // Accepts a toast that is hidden as well as none at all.
  expect(Toast.getCurrent()?.isVisible).toBeFalsy();
});

test('spam begins with its first row, however far the open conversations were scrolled', async () => {
  const { open } = renderRoutes({ Inbox: Screen });
  await open('Inbox');
  // Switches the status, waits until the store has conversations for it and returns the scrolling
  // element, recognised by its computed overflow. Throwing while there is none makes waitFor try
  // again.
  const show = async (status: 'OPEN' | 'SPAM') => {
    await act(async () => store.dispatch(applyFilters({ status })));
    await waitFor(() => expect(selectFilteredConversations(store.getState(), status)).not.toEqual([]));
    const isList = (element: Element) => getComputedStyle(element).overflowY === 'auto';
    return waitFor(() => {
      const list = [...document.querySelectorAll('div')].find(isList);
      if (!list) throw new Error('There is no list');
      return list;
    });
  };
  // Spam is shown once beforehand, so the last step returns to a list seen before. The offset of
  // 900 set on the open conversations must not carry over to it.
  await show('SPAM');
  (await show('OPEN')).scrollTop = 900;
  expect((await show('SPAM')).scrollTop).toBe(0);
});
