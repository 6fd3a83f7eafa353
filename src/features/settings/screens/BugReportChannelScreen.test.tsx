/*
 * Tests which channels the bug report's channel screen lists when loads fail, when the workspace's
 * channels change and during a search. The rows are counted by their accessible name, and a
 * simulated platform supplies the channels and the refusals. Since a refused load may leave the
 * rows as they were, the tests wait for the refusal itself before they look.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { RestApi } from '@/core/api/RestApi';
import { forgetAnswers } from '@/core/api/responseCache';
import { beginAnew, platform } from '@/core/api/testing/platform';
import { store } from '@/core/store/store';
import { fetchMessageChannels } from '@/features/contacts/state/messageChannelActions';
import '@/features/inbox/state/inboxes';
import { renderRoutes } from '../../../../test/renderRoutes';
import BugReportChannel from './BugReportChannelScreen';

beginAnew();

const request = 'GET /v1/message-channels*';
/**
 * Finds WhatsApp rows only, and gives an empty list instead of an error if there are none.
 */
const getRows = () => screen.queryAllByRole('button', { name: /whatsapp/i });
/**
 * The real method still runs. The spy only records the promises that it returns.
 */
const getChannels = jest.spyOn(RestApi, 'getChannels');
/** Waits until the latest load was refused and the screen has reacted to that. */
async function waitForRefusal() {
  // Reads the latest call anew on each attempt. Before the first call there is no promise, so the
  // check fails and is repeated.
  await waitFor(() => expect(getChannels.mock.results.at(-1)?.value).rejects.toThrow());
  await act(async () => {});
}

test('the channels stay when a refresh fails, and go when the workspace has none any more', async () => {
  await renderRoutes({ BugReportChannel }).open('BugReportChannel', { variant: 'added' });
  await waitFor(() => expect(getRows()).not.toEqual([]));
  // Without the cached answers, the refresh has to ask the platform and meets the fault.
  forgetAnswers();
  platform.control.fault({ request, status: 409 });
  fireEvent.click(screen.getByRole('button', { name: 'Refresh' }));
  await waitForRefusal();
  expect(getRows()).not.toEqual([]);
  platform.workspace.channels.clear();
  fireEvent.click(screen.getByRole('button', { name: 'Refresh' }));
  await waitFor(() => expect(getRows()).toEqual([]));
});

test('a search without a match says so, even if the channels of the workspace have not loaded', async () => {
  platform.control.fault({ request, status: 409 });
  await renderRoutes({ BugReportChannel }).open('BugReportChannel', { variant: 'all' });
  await waitForRefusal();
  fireEvent.change(screen.getByRole('searchbox'), { target: { value: 'xyz' } });
  screen.getByText('No search result');
});

test('channels with the same name leave no rows behind during a search', async () => {
  const { channels } = platform.workspace;
  for (const channel of channels.values()) if (channel.type === 'WHATS_APP') channel.name = 'Tannhof WhatsApp';
  await renderRoutes({ BugReportChannel }).open('BugReportChannel', { variant: 'added' });
  // With fewer than two rows, no names would be the same and the test would prove nothing.
  await waitFor(() => expect(getRows().length).toBeGreaterThan(1));
  // No WhatsApp channel has this name now, so any row that is left is a stale one.
  fireEvent.change(screen.getByRole('searchbox'), { target: { value: 'Liefer-SMS' } });
  expect(getRows()).toEqual([]);
});

test('the channels that reach one contact are not shown as those of the workspace', async () => {
  const [contactId] = platform.workspace.contacts.keys();
  // Puts one contact's channels into the store first, and makes sure that there are some which
  // could show up wrongly.
  expect(await store.dispatch(fetchMessageChannels(contactId)).unwrap()).not.toEqual([]);
  platform.control.fault({ request, status: 409 });
  await renderRoutes({ BugReportChannel }).open('BugReportChannel', { variant: 'added' });
  // The alert shows that the workspace's own load has failed, so any row now could only come from
  // the contact's channels.
  await screen.findByRole('alert');
  expect(getRows()).toEqual([]);
});
