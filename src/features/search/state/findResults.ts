/*
 * Runs one search over the collections of a place and sorts the hits into one list per collection.
 * All collections are asked in a single request; each hit then becomes a result element with a
 * score, and its type decides which list it joins. The lists are created in a fixed order before
 * the request, because readers rely on the order of their keys.
 */
import { search } from '@/core/api/search/searchClient';
import { getSearchRequestForCollection, getTypesenseSearchCollectionsForTab } from '@/core/api/search/searchRequests';
import type { RootState } from '@/core/store/store';
import { selectMembers } from '@/core/store/team/selectors';
import { type SearchHit, type SearchResultElement, TypesenseSearchCollections } from '@/model/search';
import { crashReporting } from '@/platform/crashReporting';
import { byMatch } from '../logic/byMatch';
import { getSearchResultElementFromTypesense } from '../logic/getSearchResultElementFromTypesense';
import type { ResultLists, SearchArguments, SearchPlace } from './types';

/** In ms. A faster answer is delayed, so that the loading placeholders do not flicker. Not in the team chat. */
const SHORTEST_WAIT = { inbox: 500, conversation: 500, teamchat: undefined } satisfies Record<SearchPlace, unknown>;

const { csMessages, csAttachments, csContacts, csNotes, tcUsers, tcAttachments, tcMessages, tcGroups } =
  TypesenseSearchCollections;

/** The order of results with equal scores. People come first: a search for a name should find the person. */
const ORDER = [csContacts, csMessages, csAttachments, csNotes, tcUsers, tcAttachments, tcMessages, tcGroups];

/**
 * Leads from the type of a result back to its collection. The Record type makes the compiler
 * demand an entry for each new type.
 */
const listOf: Record<SearchResultElement['type'], keyof ResultLists> = {
  CS_MESSAGE: csMessages,
  CS_ATTACHMENT: csAttachments,
  CS_CONTACT: csContacts,
  CS_NOTE: csNotes,
  TC_MEMBER: tcUsers,
  TC_ATTACHMENT: tcAttachments,
  TC_MESSAGE: tcMessages,
  TC_GROUP: tcGroups,
};

const scopes = { inbox: 'CS', conversation: 'CS_CONVERSATION', teamchat: 'TC' } as const;

/**
 * A missing or unreadable score counts as 0, since NaN would break the sorting.
 */
const getScore = ({ text_match_info }: SearchHit) => Number.parseInt(String(text_match_info?.score), 10) || 0;

export async function findResults(
  place: SearchPlace,
  { query, workspaceGlobalId, page, conversationId }: SearchArguments,
  state: RootState,
  signal?: AbortSignal,
): Promise<ResultLists> {
  const collections = getTypesenseSearchCollectionsForTab(scopes[place]);
  // Every searched collection gets a list, even if it stays empty.
  const lists: ResultLists = Object.fromEntries(
    ORDER.filter((collection) => collections.includes(collection)).map((collection) => [collection, []]),
  );
  // A blank query is answered with empty lists and without a request.
  if (!query.trim()) return lists;
  try {
    const searches = collections.map((collection) =>
      getSearchRequestForCollection(collection, workspaceGlobalId, query, page, conversationId),
    );
    const teamMembers = selectMembers(state);
    const { data } = await search({ searches }, { signal, threshold: SHORTEST_WAIT[place] });
    for (const { hits = [] } of data.results ?? [])
      for (const hit of hits) {
        // A hit without a document has nothing to show.
        if (!hit.document) continue;
        const element = getSearchResultElementFromTypesense(hit.document, { teamMembers }, query, hit.highlight);
        // A result whose collection was not searched here has no list and is dropped.
        lists[listOf[element.type]]?.push({ ...element, score: getScore(hit) });
      }
    for (const list of Object.values(lists)) list.sort(byMatch);
    return lists;
  } catch (failure) {
    // An aborted search is no error worth a report. It is still thrown, so that the thunk ends as
    // rejected and not with empty results.
    if (!signal?.aborted) crashReporting.captureException(failure);
    throw failure;
  }
}
