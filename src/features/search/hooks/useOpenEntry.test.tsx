/*
 * Runs the same failure through both hooks that open a found entry, once with the search left
 * early and once with it still open. The `Search` screen draws nothing: it hands the `open`
 * functions out through `openers`, so the tests can call them without a row.
 */
import { act } from '@testing-library/react';
import { RestApi } from '@/core/api/RestApi';
import { beginAnew, platform } from '@/core/api/testing/platform';
import { goBack } from '@/core/navigation/navigationService';
import '@/features/teamchat/state/v2teamchat';
import '@/features/timeline/state/chat';
import { alertQueue } from '@/platform/alert';
import { answerAlert } from '../../../../test/answerAlert';
import { renderRoutes } from '../../../../test/renderRoutes';
import { useOpenEntry } from './useOpenEntry';
import { useOpenTeamchatEntry } from './useOpenTeamchatEntry';

beginAnew();

let openers: { message: () => Promise<void>; 'team chat message': () => Promise<void> };
function Search() {
  const message = useOpenEntry({ id: 'entry', conversationId: 'conversation' }, RestApi.getMessagePageIndex);
  const teamchat = useOpenTeamchatEntry({ chatId: 'chat', messageId: 'entry' });
  openers = { message: message.open, 'team chat message': teamchat.open };
  return null;
}

test.each(['message', 'team chat message'] as const)(
  'a found %s that cannot be opened shows an alert, but not if the user has left the search meanwhile',
  async (kind) => {
    // The fault holds for two requests, so both attempts below can fail. The delay keeps the first
    // one pending while the user goes back.
    platform.control.fault({ request: 'GET *', status: 409, delay: 50, times: 2 });
    const screens = renderRoutes({ Search });
    await screens.open('Search');
    await act(async () => {
      // Not awaited yet: `goBack` has to run while the request is still under way.
      const opening = openers[kind]();
      goBack();
      await opening;
    });
    expect(alertQueue.getCurrent()).toBeUndefined();

    await screens.open('Search');
    await act(() => openers[kind]());
    expect((await answerAlert('first')).buttons).toHaveLength(2);
  },
);
