import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { forgetAnswers } from '@/core/api/responseCache';
import { beginAnew, platform } from '@/core/api/testing/platform';
import '@/features/inbox/state/inboxes';
import { getTranslator } from '@/i18n/getTranslator';
import { renderRoutes } from '../../../../test/renderRoutes';
import BugReportChannel from './BugReportChannelScreen';

beginAnew();
beforeEach(forgetAnswers);

const request = 'GET /v1/message-channels*';
const getRows = () => screen.queryAllByRole('button', { name: /whatsapp/i });
const hasFailed = () => waitFor(() => expect(platform.control.received({ request }).at(-1)?.status).toBe(409));
/** The app gets an answer a moment after the platform has sent it. */
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 100)));

test('the channels stay when a refresh fails', async () => {
  await renderRoutes({ BugReportChannel }).open('BugReportChannel', { variant: 'added' });
  await waitFor(() => expect(getRows()).not.toEqual([]));
  forgetAnswers();
  platform.control.fault({ request, status: 409 });
  fireEvent.click(screen.getByRole('button', { name: 'Neu laden' }));
  await hasFailed();
  await settle();
  expect(getRows()).not.toEqual([]);
});

test('a search without a match says so, even if the channels of the workspace have not loaded', async () => {
  platform.control.fault({ request, status: 409 });
  await renderRoutes({ BugReportChannel }).open('BugReportChannel', { variant: 'all' });
  await hasFailed();
  await settle();
  fireEvent.change(screen.getByRole('searchbox'), { target: { value: 'xyz' } });
  expect(screen.getByText(getTranslator().singleSelectPicker.empty.title())).toBeTruthy();
});

test('channels with the same name leave no rows behind during a search', async () => {
  const { channels } = platform.control.world.workspaces.get(platform.workspaceIds[0]) ?? {};
  for (const channel of channels?.values() ?? []) if (channel.type === 'WHATS_APP') channel.name = 'Tannhof WhatsApp';
  await renderRoutes({ BugReportChannel }).open('BugReportChannel', { variant: 'added' });
  await waitFor(() => expect(getRows().length).toBeGreaterThan(1));
  fireEvent.change(screen.getByRole('searchbox'), { target: { value: 'Liefer-SMS' } });
  expect(getRows()).toEqual([]);
});
