import { act, screen, waitFor } from '@testing-library/react';
import { beginWithPlatform } from '@/core/api/testing/platform';
import { GlobalAppContextProvider } from '@/core/session/GlobalAppContext';
import '@/core/store/account/account';
import { store } from '@/core/store/store';
import { i18n } from '@/i18n/i18n';
import { renderRoutes } from '../../../../test/renderRoutes';
import { getAppliedFilters } from '../state/filterSelectors';
import { applyFilters } from '../state/filters';
import '../state/inbox';
import { Inbox } from './InboxScreen';

beginWithPlatform();
beforeAll(() => i18n.changeLocale('en'));

const Screen = () => (
  <GlobalAppContextProvider>
    <Inbox />
  </GlobalAppContextProvider>
);

test('a screen that asks for the open conversations gets them, although the inbox shows spam', async () => {
  const { open } = renderRoutes({ Inbox: Screen });
  await open('Inbox');
  await act(async () => store.dispatch(applyFilters({ status: 'SPAM' })));
  await waitFor(() => expect(screen.queryAllByRole('tab')).toEqual([]));

  await open('Inbox', { status: 'OPEN' });
  await screen.findByRole('tab', { name: 'Open', selected: true });
  expect(getAppliedFilters(store.getState()).status).toBe('OPEN');
});
