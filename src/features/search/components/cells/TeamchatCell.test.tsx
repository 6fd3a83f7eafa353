import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { beginAnew, platform } from '@/core/api/testing/platform';
import { goBack } from '@/core/navigation/navigationService';
import { getUserProfile } from '@/core/store/account/actions';
import '@/core/store/account/account';
import { store } from '@/core/store/store';
import '@/features/teamchat/state/v2teamchat';
import { sleep } from '@/core/helpers/sleep';
import type { SearchResults } from '@/model/search';
import { alertQueue } from '@/platform/alert';
import { answerAlert } from '../../../../../test/answerAlert';
import { renderRoutes } from '../../../../../test/renderRoutes';
import { TeamchatCell } from './TeamchatCell';

beginAnew();

let result: SearchResults['TC_GROUP' | 'TC_MEMBER' | 'TC_MESSAGE'];
const Search = () => <TeamchatCell result={result} />;

/**
 * With `users` empty the signed-in user does not count as a member, so a press has to send the
 * join request first.
 */
const group = { type: 'TC_GROUP', id: 'g', name: 'Lauftreff', accessType: 'PUBLIC', users: [] };
const colleague = { type: 'TC_MEMBER', id: 'm', firstName: 'Emre', lastName: 'Aydin' };

test('a found message shows the whole name of its author', async () => {
  const createdBy = { displayName: 'Anna Maria  Lind' };
  result = { type: 'TC_MESSAGE', id: 'm', content: 'Hello', chatId: 'c', createdBy };
  await renderRoutes({ Search }).open('Search');
  // By default, the test would not notice several spaces in a row.
  screen.getByText('Anna Maria Lind', { normalizer: (text) => text });
});

test.each([
  ['group', group, 'Lauftreff'],
  ['colleague', colleague, 'Emre Aydin'],
])(
  'a found %s that cannot be opened shows an alert, but not if the user has left the search',
  async (_, found, name) => {
    result = found as typeof result;
    // The row for a group passes the ids of the signed-in user on when joining, so the profile has
    // to be in the store first.
    await store.dispatch(getUserProfile());
    const request = 'POST /teamchat/*';
    const { open } = renderRoutes({ Search });
    const press = async () => {
      platform.control.fault({ request, status: 409, delay: 50 });
      await open('Search');
      const row = screen.getByText(name);
      fireEvent.click(row);
      // A second press must not send a second request.
      fireEvent.click(row);
    };
    await press();
    act(goBack);
    // `toMatchObject` also compares the length of an array, so a request from the second click
    // would fail here.
    await waitFor(() => expect(platform.control.received(request)).toMatchObject([{ status: 409 }]));
    // An alert would appear within this time.
    await act(() => sleep(50));
    expect(alertQueue.getCurrent()).toBeUndefined();

    // This time the search stays open, so the same failure has to reach the user.
    await press();
    expect((await answerAlert('first')).buttons).toHaveLength(2);
  },
);
