/*
 * Follows one share from the choice of a receiver to a failure that arrives only after the sheet
 * has been closed. The platform holds back its answer, which fixes the order of these events, and
 * the retry offered by the alert must then deliver the same note.
 */
import '@/core/store/account/account';
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { beginAnew, platform } from '@/core/api/testing/platform';
import { store } from '@/core/store/store';
import { getTeamMembers } from '@/core/store/team/actions';
import { answerAlert } from '../../../../test/answerAlert';
import { renderRoutes } from '../../../../test/renderRoutes';
import ShareToTeamchat from './ShareToTeamchatScreen';

beginAnew();

test('what could not be shared after the sheet was closed can be shared again, with its note', async () => {
  await store.dispatch(getTeamMembers(''));
  const [id = ''] = platform.workspace.conversations.keys();
  const { open, routes } = renderRoutes({ ShareToTeamchat });
  await open('ShareToTeamchat', { conversation: { id }, isForwardConversation: true });
  fireEvent.click((await screen.findAllByRole('checkbox'))[0] as HTMLElement);
  fireEvent.click(screen.getByRole('button', { name: 'Continue' }));
  fireEvent.change(screen.getByRole('textbox', { name: 'Message' }), { target: { value: 'Look' } });
  // Keeps the request open until `resolve` is called. Otherwise the failure could arrive before
  // the press on 'Close' and be shown in the sheet instead.
  const answer = Promise.withResolvers<void>();
  platform.control.fault({ request: 'POST /teamchat/v1/messages', status: 409, hold: answer.promise });
  fireEvent.click(screen.getByRole('button', { name: 'Share' }));
  fireEvent.click(screen.getByRole('button', { name: 'Close' }));
  // The sheet must be gone before the answer is released.
  await waitFor(() => expect(routes()).toEqual(['Main']));

  answer.resolve();
  await answerAlert('last');
  // Searches the messages of every chat for the note. As `toMatchObject` also compares the length
  // of arrays, exactly one message may carry it.
  const getShared = () => [...platform.workspace.chatItems.values()].flat().filter(({ text }) => text === 'Look');
  await waitFor(() => expect(getShared()).toMatchObject([{ sharedConversationId: id }]));
});
