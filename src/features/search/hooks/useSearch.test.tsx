/*
 * Runs `useSearch` for a fixed text against the test platform and reads the outcome from the real
 * store. `Search` passes the hook's result out through `search`, while `place` has to be set
 * before that screen opens. Opening `Chat` on top takes the focus away, which makes the hook abort
 * its loads; going back gives the focus, and with it the search, back.
 */
import { act, waitFor } from '@testing-library/react';
import { useEffect, useEffectEvent } from 'react';
import { searchTokens } from '@/core/api/searchTokens';
import { beginWithPlatform, platform } from '@/core/api/testing/platform';
import { goBack } from '@/core/navigation/navigationService';
import '@/core/store/account/account';
import { getUserProfile } from '@/core/store/account/actions';
import { store, useAppSelector } from '@/core/store/store';
import { deleteMessage } from '@/features/teamchat/state/messageActions';
import type { SearchResults } from '@/model/search';
import { renderRoutes } from '../../../../test/renderRoutes';
import { getSearchToken } from '../state/actions';
import { getAnsweredSearch, getTeamchatSearchResultsByCollection, getTypesenseToken } from '../state/search';
import type { SearchPlace } from '../state/types';
import { useSearch } from './useSearch';

beginWithPlatform();

let place: SearchPlace;
let search: ReturnType<typeof useSearch>;
function Search() {
  search = useSearch(place, 'liefer');
  return null;
}
const Chat = () => null;

/** Like a list that its rows do not fill: it asks for the next page as soon as one has arrived. */
function ShortList() {
  const { next } = useSearch('inbox', 'liefer');
  const page = useAppSelector((state) => getAnsweredSearch(state, 'inbox')?.page);
  // `next` is a new function on each render. The effect event calls the latest one without making
  // it a dependency, so the effect runs when the page changes and not on each render.
  const goOn = useEffectEvent(next);
  useEffect(() => {
    if (page) void goOn();
  }, [page]);
  return null;
}

beforeAll(async () => {
  // Connects the search client's tokens to the store, where the test can renew them. This has to
  // happen before the first search.
  Object.assign(searchTokens, {
    get: () => getTypesenseToken(store.getState()),
    renew: () => store.dispatch(getSearchToken()).unwrap(),
  });
  await store.dispatch(getUserProfile());
});

test('further results load after the return if a result was opened while they were loading', async () => {
  place = 'inbox';
  const screens = renderRoutes({ Search, Chat });
  await screens.open('Search');
  await waitFor(() => expect(search.status).toBe('found'));

  // The delay keeps page 2 under way while the chat covers the search, so the load is aborted
  // rather than finished.
  platform.control.fault({ request: 'POST /search/multi_search', delay: 300 });
  act(() => void search.next());
  await screens.open('Chat');
  await act(async () => goBack());
  // Nobody calls `next` again here: the hook itself has to repeat the aborted page.
  await waitFor(() => expect(getAnsweredSearch(store.getState(), 'inbox')?.page).toBe(2));
});

test('a further page loads even if it is wanted as soon as the one before has arrived', async () => {
  await renderRoutes({ ShortList }).open('ShortList');
  // Several pages must follow one another, each requested while the load before it may not have
  // ended in the hook. A guard that merely checked for a running load would swallow such a request
  // and the list would stop.
  await waitFor(() => expect(getAnsweredSearch(store.getState(), 'inbox')?.page).toBeGreaterThan(3));
});

test('a message that the user deletes in its team chat leaves the results', async () => {
  place = 'teamchat';
  const screens = renderRoutes({ Search, Chat });
  await screens.open('Search');
  await waitFor(() => expect(search.status).toBe('found'));
  const getMessages = () => getTeamchatSearchResultsByCollection(store.getState(), 'tc_messages');
  const { firstName, lastName } = store.getState().account.user ?? {};
  // Search results carry the author's name but not the id, so the user's own message is found by
  // the full name.
  const own = getMessages().find(
    (found) => found.type === 'TC_MESSAGE' && found.createdBy.displayName === `${firstName} ${lastName}`,
  ) as SearchResults['TC_MESSAGE'];

  await screens.open('Chat');
  await act(() => store.dispatch(deleteMessage({ id: own.chatId, ids: [own.id] })));
  await act(async () => goBack());
  // The hook searches again only while its screen has the focus, so the message may disappear some
  // time after the return.
  await waitFor(() => expect(getMessages().map(({ id }) => id)).not.toContain(own.id));
});
