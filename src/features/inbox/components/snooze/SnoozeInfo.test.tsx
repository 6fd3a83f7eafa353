import { act, fireEvent, render, screen } from '@testing-library/react';
import { beginWithPlatform, platform } from '@/core/api/testing/platform';
import { store } from '@/core/store/store';
import { i18n } from '@/i18n/i18n';
import { renderRoutes } from '../../../../../test/renderRoutes';
import { addNewConversation } from '../../state/inbox';
import { Details } from './Details';
import SnoozeInfo from './SnoozeInfo';

beginWithPlatform();
beforeAll(() => i18n.changeLocale('en'));
// Also after a failure: the platform could not stop without real timers.
afterEach(() => jest.useRealTimers());

test('a reminder that could not be loaded can be loaded again', async () => {
  const workspace = platform.control.world.workspaces.get(platform.workspaceIds[0]);
  const snoozed = [...(workspace?.conversations.values() ?? [])].find(({ status }) => status === 'SNOOZED');
  const { id: conversationId = '', snoozeReminder } = snoozed ?? {};
  if (snoozeReminder) snoozeReminder.snoozeReminderAt = new Date(Date.now() + 72.1 * 3_600_000).toISOString();
  store.dispatch(addNewConversation({ id: conversationId, status: 'SNOOZED', snoozeReminder: null }));
  platform.control.fault({ request: 'GET /v2/conversations/*', status: 500 });

  await renderRoutes({ Modal: SnoozeInfo }).open('Modal', { modalType: 'SNOOZE_DETAILS', conversationId });
  await screen.findByRole('alert');
  expect(screen.queryByText(/^In /)).toBeNull();
  fireEvent.click(screen.getByRole('button', { name: 'Try again' }));
  await screen.findByText('In 3 days');
});

test('the time until the reminder is kept up to date', () => {
  jest.useFakeTimers();
  render(<Details reminder={{ snoozeReminderAt: new Date(Date.now() + 10 * 60_000).toISOString() }} />);
  screen.getByText('In 10 minutes');
  act(() => jest.advanceTimersByTime(3 * 60_000));
  screen.getByText('In 7 minutes');
});
