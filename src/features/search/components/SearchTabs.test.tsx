import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { useState } from 'react';
import { forgetAnswers } from '@/core/api/responseCache';
import { searchTokens } from '@/core/api/searchTokens';
import { beginWithPlatform, platform } from '@/core/api/testing/platform';
import { navigationRef } from '@/core/navigation/navigationService';
import '@/core/store/account/account';
import { getUserProfile } from '@/core/store/account/actions';
import { store } from '@/core/store/store';
import '@/features/timeline/state/chat';
import type { SearchResults } from '@/model/search';
import { renderRoutes } from '../../../../test/renderRoutes';
import { getSearchToken } from '../state/actions';
import { getInboxSearchResultsByCollection, getTypesenseToken } from '../state/search';
import { SearchTabs } from './SearchTabs';

beginWithPlatform();

beforeAll(async () => {
  Object.assign(searchTokens, {
    get: () => getTypesenseToken(store.getState()),
    renew: () => store.dispatch(getSearchToken()).unwrap(),
  });
  await store.dispatch(getUserProfile());
});
// Otherwise a result that an earlier test has opened would open at once.
beforeEach(forgetAnswers);

const REQUEST = 'GET /*/find-page';
const getMessages = () =>
  getInboxSearchResultsByCollection(store.getState(), 'cs_messages') as SearchResults['CS_MESSAGE'][];

let type: (text: string | undefined) => void;
function Search() {
  const [text, setText] = useState<string | undefined>('liefer');
  type = setText;
  return text === undefined ? null : <SearchTabs text={text} />;
}
const Chat = () => null;

/** Opens the search and returns its rows. No contact matches the text, so they begin with the messages. */
async function findMessages() {
  const screens = renderRoutes({ Search, Chat });
  await screens.open('Search');
  const rows = await screen.findAllByTestId('SEARCH_RESULT');
  return { ...screens, rows };
}

test('of two results pressed in a row, the second one opens', async () => {
  const { rows, routes } = await findMessages();
  // The answer for the first one arrives first.
  for (const delay of [100, 300]) platform.control.fault({ request: REQUEST, delay });
  fireEvent.click(rows[0] as HTMLElement);
  fireEvent.click(rows[1] as HTMLElement);
  await waitFor(() => expect(routes()).toContain('Chat'));
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ messageId: getMessages()[1]?.id });
});

test.each([
  ['another text was typed', 'termin'],
  ['the search was closed', undefined],
])('a pressed result does not open after %s', async (_, next) => {
  const { rows, routes } = await findMessages();
  const count = platform.startCounting();
  let answer = () => {};
  const hold = new Promise<void>((resolve) => {
    answer = resolve;
  });
  platform.control.fault({ request: REQUEST, hold });
  fireEvent.click(rows[2] as HTMLElement);
  await waitFor(() => expect(count(REQUEST)).toBe(1));
  act(() => type(next));
  answer();
  // This is answered later, so the page of the result has arrived by then.
  await act(() => store.dispatch(getUserProfile()));
  expect(routes()).toEqual(['Main', 'Search']);
});
