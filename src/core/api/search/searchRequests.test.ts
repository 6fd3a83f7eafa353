/*
 * Builds the requests of whole scopes and checks which collections get a conversation filter, how
 * names are formed and which page is asked for.
 */
import { getSearchRequestForCollection, getTypesenseSearchCollectionsForTab, type SearchScope } from './searchRequests';

/**
 * The space and the umlaut show that the query is passed on unchanged. The `undefined` selects the
 * default page 1.
 */
const build = (scope: SearchScope, conversationId?: string) =>
  getTypesenseSearchCollectionsForTab(scope).map((collection) =>
    getSearchRequestForCollection(collection, 'w7', ' Möbel', undefined, conversationId),
  );

test('only collections with records of conversations are filtered by conversation', () => {
  // `''`: can be filtered, but is not. `undefined`: cannot be filtered.
  expect(build('CS').map(({ collection, filter_by }) => [collection, filter_by])).toEqual([
    ['cs_messages_w7', ''],
    ['cs_contacts_w7', undefined],
    ['cs_attachments_w7', ''],
    ['cs_notes_w7', ''],
  ]);
  expect(build('CS_CONVERSATION', '42').map(({ filter_by }) => filter_by)).toEqual(Array(3).fill('conversationId:=42'));
  // Checks with `in`, since the key must be absent, not merely undefined.
  expect(build('TC', '42').map((entry) => 'filter_by' in entry)).toEqual([false, false, false, false]);
  expect(build('TC')[0]).toMatchObject({ q: ' Möbel', page: 1, per_page: 15 });
});
