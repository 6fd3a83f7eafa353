/*
 * Runs the opening of a shared conversation against the simulated platform, once with the user
 * staying and once with the user going back during the request. The first test covers a message
 * that is found, the second a refused request. In both, the resulting stack of routes shows
 * whether anything was opened.
 */
import { act } from '@testing-library/react';
import { beginWithPlatform, platform } from '@/core/api/testing/platform';
import { goBack, navigate, navigationRef } from '@/core/navigation/navigationService';
import { renderRoutes } from '../../../../test/renderRoutes';
import { renderScreens } from '../../../../test/renderScreens';
import { navigateToSharedChat } from './navigateToSharedChat';

beginWithPlatform();

const Nothing = () => null;

test.each([
  ['opens, scrolled to the message', false, ['Main', 'TeamchatChat', 'Chat']],
  ['does not open if the user has gone back meanwhile', true, ['Main']],
])('a shared conversation %s', async (_, isLeft, routes) => {
  const { timelines } = platform.workspace;
  const entries = [...timelines].flatMap(([id, all]) => all.map((entry) => ({ id, entry })));
  // Takes the first entry of type `MESSAGE` from all timelines, together with the id of its
  // conversation.
  const { id: conversationId, entry } = entries.find((one) => one.entry.timelineType === 'MESSAGE') ?? {};
  const messageId = entry && 'id' in entry ? entry.id : '';
  renderScreens();
  navigate('TeamchatChat', { id: 'the one with the shared message' });
  // Not awaited yet: going back has to happen while the search for the page is still running, or
  // the check for a changed screen would not be exercised.
  const opening = navigateToSharedChat({ chatId: conversationId, messageId });
  if (isLeft) goBack();
  await opening;
  expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual(routes);
  if (!isLeft) expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ conversationId, messageId });
});

test.each([
  ['is explained', false, ['Main', 'TeamchatChat', 'Modal']],
  ['is not mentioned if the user has gone back meanwhile', true, ['Main']],
])('missing access to a shared conversation %s', async (_, isLeft, expected) => {
  // The status 403 leads to the explanation in a modal; other failures only give haptic feedback.
  platform.control.fault({ request: 'GET /v1/messages/*', status: 403 });
  const { open, routes } = renderRoutes({ TeamchatChat: Nothing, Modal: Nothing });
  await open('TeamchatChat');
  await act(async () => {
    const opening = navigateToSharedChat({ chatId: 'shared', messageId: 'm' });
    if (isLeft) goBack();
    await opening;
  });
  expect(routes()).toEqual(expected);
});
