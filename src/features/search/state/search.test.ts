/*
 * Tests the search state from the dispatched thunk to the selectors, with the app's store and a
 * simulated platform that answers the requests. The tests share that store, so results and cached
 * answers are dropped before each one. Several tests depend on the order in which requests start
 * and end: they delay an answer, or drop the results while a request is running.
 */
import { forgetAnswers } from '@/core/api/responseCache';
import { searchTokens } from '@/core/api/searchTokens';
import { beginWithPlatform, platform } from '@/core/api/testing/platform';
import { store } from '@/core/store/store';
import { deleteContact } from '@/features/contacts/state/actions';
import type { SearchResultElement } from '@/model/search';
import { getSearchToken, searchInInbox, searchInTeamchat } from './actions';
import {
  dropV2SearchData,
  getAnsweredSearch,
  getFailedQuery,
  getInboxSearchResultsByCollection,
  getSearchText,
  getTeamchatSearchResultsByCollection,
  getTypesenseToken,
  setIsSearchActive,
  setSearchText,
} from './search';

const REQUEST = 'POST /search/multi_search';

let workspaceGlobalId: string;
beginWithPlatform();
beforeAll(() => {
  workspaceGlobalId = platform.workspace.globalId;
  // Connects the search client with the store: it reads the token from the state, and a renewal
  // puts a new one there. `unwrap` lets a failed renewal reject.
  Object.assign(searchTokens, {
    get: () => getTypesenseToken(store.getState()),
    renew: () => store.dispatch(getSearchToken()).unwrap(),
  });
});
beforeEach(() => {
  store.dispatch(dropV2SearchData());
  // Otherwise a search would get the answer that an earlier test has received.
  forgetAnswers();
});

/**
 * The promise of a dispatched thunk resolves even if the search fails. Tests can therefore await a
 * failing search and then read the state.
 */
const search = (query: string, more = {}) => store.dispatch(searchInInbox({ query, workspaceGlobalId, ...more }));
const getMessages = () => getInboxSearchResultsByCollection(store.getState(), 'cs_messages');
const getIds = (list: SearchResultElement[]) => list.map(({ id }) => id);

test('further pages join the list of their type and that of all results', async () => {
  await search('liefer');
  const first = getIds(getMessages());
  expect(first).toHaveLength(15);
  await search('liefer', { page: 2 });
  const both = getIds(getMessages());
  // A further page is appended without sorting the list again, so the first 15 results keep their
  // places.
  expect(both.slice(0, 15)).toEqual(first);
  expect(both.length).toBeGreaterThan(15);
  // Results that are already in the list must not be added a second time.
  expect(new Set(both).size).toBe(both.length);
  // No contact matches this text, so the messages come first.
  expect(getIds(getInboxSearchResultsByCollection(store.getState())).slice(0, both.length)).toEqual(both);
});

test('a further page misses no result although another one was deleted before', async () => {
  await search('liefer');
  const [gone] = getIds(getMessages());
  // Deletes the message on the platform alone. The store still lists it, while the later results
  // each move up by one place there.
  for (const timeline of platform.workspace.timelines.values()) {
    const index = timeline.findIndex((entry) => 'id' in entry && entry.id === gone);
    if (index >= 0) timeline.splice(index, 1);
  }
  await search('liefer', { page: 2 });
  // The first result is the deleted one, which a fresh search can no longer find.
  const [, ...others] = getIds(getMessages());
  // Written another way, because the answer to the same search would come from the cache.
  await search('LIEFER');
  await search('LIEFER', { page: 2 });
  expect(getIds(getMessages()).slice(0, others.length)).toEqual(others);
});

test('after a deletion the results count as outdated until the first page has loaded again', async () => {
  const getOutdated = () => getAnsweredSearch(store.getState(), 'inbox')?.isOutdated ?? false;
  await search('termin');
  // Dispatches the finished action directly, without deleting a contact: the state reacts to this
  // action and not to the request.
  store.dispatch(deleteContact.fulfilled('a', '', { id: 'a' }));
  // The second page does not clear the mark, because the deleted entry could be on the first.
  await search('termin', { page: 2 });
  expect(getOutdated()).toBe(true);
  await search('termin');
  expect(getOutdated()).toBe(false);
});

test('the best match comes first, and a search for a name finds the person before their messages', async () => {
  await search('wendt');
  const all = getInboxSearchResultsByCollection(store.getState());
  expect(all[0]).toMatchObject({ type: 'CS_CONTACT', conversationName: expect.stringContaining('Wendt') });
  const isNamed = getMessages().map((message) => 'payload' in message && /wendt/i.test(message.payload));
  // The last message with the name must stand before the first one without it. This needs at least
  // one message without the name: otherwise `indexOf` gives -1 and the check fails.
  expect(isNamed.lastIndexOf(true)).toBeLessThan(isNamed.indexOf(false));
});

test('answers to older searches are ignored', async () => {
  platform.control.fault({ request: REQUEST, delay: 900 });
  // Not awaited, so that the next search starts while this one is still running. The state then
  // waits for the id of the newer request and ignores this answer.
  const slow = search('termin');
  await search('liefer');
  const ids = getIds(getMessages());
  await slow;
  expect(getIds(getMessages())).toEqual(ids);

  const dropped = search('sofa');
  // Removes the entry that the running search would fill, so its answer finds no place and is
  // discarded.
  store.dispatch(dropV2SearchData());
  await dropped;
  expect(getMessages()).toEqual([]);
});

test('the search of the team chat finds messages and groups, and leaves the results of the inbox', async () => {
  await search('haus');
  const inbox = getInboxSearchResultsByCollection(store.getState());
  await store.dispatch(searchInTeamchat({ query: 'haus', workspaceGlobalId }));
  const found = getTeamchatSearchResultsByCollection(store.getState());
  const kinds = new Set(found.map(({ type }) => type));
  // A Set keeps the order of first appearance, so this also checks that a message comes before the
  // first group.
  expect([...kinds]).toEqual(['TC_MESSAGE', 'TC_GROUP']);
  expect(getInboxSearchResultsByCollection(store.getState())).toEqual(inbox);
});

test('searches in two conversations keep their own results', async () => {
  const [first, second] = platform.workspace.timelines.keys();
  const getFound = () => getInboxSearchResultsByCollection(store.getState(), 'ALL', first);
  await search('e', { conversationId: first });
  const found = getFound();
  // Without this, two empty lists would pass the comparison below.
  expect(found).not.toEqual([]);
  await search('a', { conversationId: second });
  expect(getFound()).toEqual(found);
});

test('a text typed in one search never shows in the other', () => {
  const getTexts = () => [getSearchText(store.getState()), getSearchText(store.getState(), 'teamchat')];
  store.dispatch(setIsSearchActive('teamchat'));
  store.dispatch(setSearchText('haus'));
  expect(getTexts()).toEqual(['', 'haus']);
  // `true` stands for the inbox. The change of place clears the text, so "haus" is gone from both.
  store.dispatch(setIsSearchActive(true));
  expect(getTexts()).toEqual(['', '']);
});

test('a failed search is shown as failed, and a blank one sends no request', async () => {
  platform.control.fault({ request: REQUEST, status: 500 });
  await search('tisch');
  expect(getFailedQuery(store.getState(), 'inbox')).toBe('tisch');

  const count = platform.startCounting();
  await search('  ');
  expect(count(REQUEST)).toBe(0);
  // The blank search counts as answered, with its query kept as typed.
  expect(getAnsweredSearch(store.getState(), 'inbox')?.query).toBe('  ');
});
