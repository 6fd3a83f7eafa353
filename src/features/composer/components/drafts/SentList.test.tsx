/*
 * Renders the sent list in a test navigator, makes the lookup behind one card fail, and follows
 * the retry from the alert until the chat is open.
 */
import { fireEvent, screen, waitFor, within } from '@testing-library/react';
import { beginAnew, platform } from '@/core/api/testing/platform';
import '@/features/timeline/state/chat';
import { alertQueue } from '@/platform/alert';
import { answerAlert } from '../../../../../test/answerAlert';
import { renderRoutes } from '../../../../../test/renderRoutes';
import { SentList } from './SentList';

beginAnew();

test('a sent message that could not be opened can be tried again, and its card shows that it loads', async () => {
  const { open, routes } = renderRoutes({ Drafts: SentList, Chat: () => null });
  await open('Drafts');
  const [card] = (await screen.findAllByRole('button')) as [HTMLElement];
  const isLoading = () => within(card).queryByRole('progressbar') !== null;
  // Set only after the list is drawn, so that it meets the request which the press makes.
  platform.control.fault({ request: 'GET /v1/*/find-page', status: 409 });
  fireEvent.click(card);
  // Checked without waiting: the card must be busy as soon as the press is handled.
  expect(isLoading()).toBe(true);
  await waitFor(() => expect(alertQueue.getCurrent()).toBeDefined());
  expect(isLoading()).toBe(false);

  await answerAlert('last');
  expect(isLoading()).toBe(true);
  await waitFor(() => expect(routes()).toEqual(['Main', 'Chat']));
});
