import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { beginWithPlatform, platform } from '@/core/api/testing/platform';
import { store } from '@/core/store/store';
import { renderRoutes } from '../../../../../test/renderRoutes';
import CustomSnoozeScreen from '../../screens/CustomSnoozeScreen';
import { addNewConversation } from '../../state/inbox';
import { Details } from './Details';
import SnoozeInfo from './SnoozeInfo';

beginWithPlatform();
// Also after a failure: the platform could not stop without real timers.
afterEach(() => jest.useRealTimers());

function findSnoozed() {
  const { workspace } = platform;
  return [...workspace.conversations.values()].find(({ status }) => status === 'SNOOZED');
}

test('a reminder that could not be loaded can be loaded again', async () => {
  const { id: conversationId = '', snoozeReminder } = findSnoozed() ?? {};
  if (snoozeReminder) snoozeReminder.snoozeReminderAt = new Date(Date.now() + 72.1 * 3_600_000).toISOString();
  store.dispatch(addNewConversation({ id: conversationId, status: 'SNOOZED', snoozeReminder: null }));
  platform.control.fault({ request: 'GET /v2/conversations/*', status: 500 });

  await renderRoutes({ Modal: SnoozeInfo }).open('Modal', { modalType: 'SNOOZE_DETAILS', conversationId });
  await screen.findByRole('alert');
  expect(screen.queryByText(/^In /)).toBeNull();
  fireEvent.click(screen.getByRole('button', { name: 'Try again' }));
  await screen.findByText('In 3 days');
});

test('a reminder that a colleague has just set is shown before it can be deleted', async () => {
  const { id: conversationId = '' } = findSnoozed() ?? {};
  await renderRoutes({ Modal: SnoozeInfo }).open('Modal', { modalType: 'SNOOZE_DETAILS', conversationId });
  await screen.findByText(/^In /);
  // A live event: it does not tell the id of the new reminder.
  act(() => void store.dispatch(addNewConversation({ id: conversationId, status: 'SNOOZED', snoozeReminder: null })));
  fireEvent.click(screen.getByRole('button', { name: 'Delete' }));
  await screen.findByText(/^In /);
});

test('the chosen time is used even if a colleague has ended the reminder in the meantime', async () => {
  const conversation = findSnoozed();
  const { id: conversationId = '' } = conversation ?? {};
  const { open } = renderRoutes({ Modal: SnoozeInfo, CustomSnooze: CustomSnoozeScreen });
  await open('Modal', { modalType: 'SNOOZE_DETAILS', conversationId });
  await screen.findByText(/^In /);
  fireEvent.click(screen.getByRole('button', { name: 'Edit' }));
  const save = await screen.findByRole('button', { name: 'Remind me' });
  platform.control.colleagueChangesStatus({ conversationId, status: 'OPEN' });
  act(() => void store.dispatch(addNewConversation({ id: conversationId, status: 'OPEN' })));
  fireEvent.click(save);
  await waitFor(() => expect(conversation?.status).toBe('SNOOZED'));
});

test('the time until the reminder is kept up to date, and vanishes with the reminder', () => {
  jest.useFakeTimers();
  const { rerender } = render(
    <Details reminder={{ snoozeReminderAt: new Date(Date.now() + 10 * 60_000).toISOString() }} />,
  );
  screen.getByText('In 10 minutes');
  act(() => jest.advanceTimersByTime(3 * 60_000));
  screen.getByText('In 7 minutes');
  rerender(<Details reminder={{ status: 'CANCELED' }} />);
  expect(screen.queryByText(/^In /)).toBeNull();
});
