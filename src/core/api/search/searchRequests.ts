/*
 * Turns a search scope into its collections, and each collection into a search request for one
 * workspace. Callers first get the collections of a scope and then build one request for each,
 * which can be sent together as the `searches` of one call. The lists of scopes also decide which
 * requests can be limited to a conversation.
 */
import { getOverlappingPage } from '@/model/paging';
import {
  type TypesenseSearchCollection,
  TypesenseSearchCollections,
  type TypesenseSearchRequest,
} from '@/model/search';

const { csMessages, csContacts, csAttachments, csNotes, tcAttachments, tcMessages, tcUsers, tcGroups } =
  TypesenseSearchCollections;

/**
 * The order of a list is the order in which callers get the collections. `as const` together with
 * `satisfies` checks the entries but keeps the key names, from which `SearchScope` is derived.
 */
const scopes = {
  /** The whole inbox. */
  CS: [csMessages, csContacts, csAttachments, csNotes],
  CS_CONVERSATION: [csMessages, csAttachments, csNotes],
  /** The team chat. */
  TC: [tcAttachments, tcMessages, tcUsers, tcGroups],
} as const satisfies Record<string, readonly TypesenseSearchCollection[]>;
export type SearchScope = keyof typeof scopes;

export const getTypesenseSearchCollectionsForTab = (scope: SearchScope): readonly TypesenseSearchCollection[] =>
  scopes[scope];

/** Searched fields, their weights and infix modes, separated by commas. A single infix mode is that of all fields. */
type Fields = Pick<TypesenseSearchRequest, 'query_by' | 'query_by_weights' | 'infix'>;

/**
 * The lists of an entry are matched by position, so a new field needs its weight and infix mode at
 * the same place. In messages, `payload` is first of eight fields, with the weight 15 and the only
 * infix mode other than off.
 */
const fields: Record<TypesenseSearchCollection, Fields> = {
  [csMessages]: {
    query_by:
      'payload,contact.firstName,contact.lastName,contact.email,contact.phoneNumber,contact.instagramUsername,contact.attributes.value,messageSubject',
    query_by_weights: '15,1,1,1,1,1,1,1',
    infix: 'fallback,off,off,off,off,off,off,off',
  },
  [csNotes]: { query_by: 'payload', infix: 'fallback' },
  [csContacts]: {
    query_by: 'displayName,handles.value,attributes.value',
    query_by_weights: '15,1,1',
    infix: 'fallback,fallback,fallback',
  },
  [csAttachments]: { query_by: 'name', infix: 'fallback' },
  [tcAttachments]: { query_by: 'name', infix: 'fallback' },
  [tcMessages]: { query_by: 'payload', infix: 'fallback' },
  [tcUsers]: { query_by: 'firstName,lastName', infix: 'fallback' },
  [tcGroups]: { query_by: 'name', infix: 'fallback' },
};

const PAGE_SIZE = 15;

/** The service counts pages from 1. */
function getPlace(number: number) {
  // `getOverlappingPage` counts from 0: page 1 is passed as 0 and comes back as page 1 with size
  // 15. Page and size belong together, so the returned size is sent and not `PAGE_SIZE`.
  const { page, size } = getOverlappingPage(number - 1, PAGE_SIZE);
  return { page: page + 1, per_page: size };
}

/**
 * A collection added to `CS_CONVERSATION` also gets `filter_by` in every other scope. Contacts are
 * not in it, so their requests have no filter even if a conversation is given. The wider type lets
 * `includes` accept any collection.
 */
const belongsToConversation: readonly TypesenseSearchCollection[] = scopes.CS_CONVERSATION;

/** The page counts from 1. */
export const getSearchRequestForCollection = (
  collection: TypesenseSearchCollection,
  workspaceGlobalId: string,
  query: string,
  page = 1,
  conversationId?: string,
): TypesenseSearchRequest => ({
  collection: `${collection}_${workspaceGlobalId}`,
  q: query,
  ...getPlace(page),
  ...fields[collection],
  ...(belongsToConversation.includes(collection) && {
    filter_by: conversationId ? `conversationId:=${conversationId}` : '',
  }),
  highlight_start_tag: '',
  highlight_end_tag: '',
});
