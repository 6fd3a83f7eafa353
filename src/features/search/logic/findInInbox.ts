/*
 * Sends one combined request for the inbox collections, or for those of a single conversation, and
 * spreads the hits over separate lists by type. Each record passes through
 * `getSearchResultElementFromTypesense`, with the team members taken from the given state.
 * Failures reach the caller, so it can tell a failed search from an empty one.
 */
import { search } from '@/core/api/search/searchClient';
import { getSearchRequestForCollection, getTypesenseSearchCollectionsForTab } from '@/core/api/search/searchRequests';
import type { RootState } from '@/core/store/store';
import { selectMembers } from '@/core/store/team/selectors';
import { type SearchHit, type SearchResultElement, TypesenseSearchCollections } from '@/model/search';
import { crashReporting } from '@/platform/crashReporting';
import type { ResultLists, SearchArguments } from '../state/types';
import { getSearchResultElementFromTypesense } from './getSearchResultElementFromTypesense';

/** Shorter waits would only flicker. */
const SHORTEST_WAIT = 500;

const { csMessages, csAttachments, csContacts, csNotes } = TypesenseSearchCollections;

/**
 * `Partial`, because the converter also knows team chat types. An element without an entry here is
 * dropped.
 */
const listOf: Partial<Record<SearchResultElement['type'], keyof ResultLists>> = {
  CS_MESSAGE: csMessages,
  CS_ATTACHMENT: csAttachments,
  CS_CONTACT: csContacts,
  CS_NOTE: csNotes,
};

/**
 * A hit without a score gives the text "undefined", which parses to `NaN` and so counts as 0.
 * Sorting with `NaN` would give no reliable order.
 */
const getScore = ({ text_match_info }: SearchHit) => Number.parseInt(String(text_match_info?.score), 10) || 0;

export async function findInInbox(
  { query, workspaceGlobalId, page, conversationId }: SearchArguments,
  state: RootState,
  signal?: AbortSignal,
): Promise<ResultLists> {
  const lists = { [csMessages]: [], [csAttachments]: [], [csContacts]: [], [csNotes]: [] } as ResultLists;
  // A blank text sends no request; the caller still gets four lists, all empty.
  if (!query.trim()) return lists;
  try {
    const searches = getTypesenseSearchCollectionsForTab(conversationId ? 'CS_CONVERSATION' : 'CS').map((collection) =>
      getSearchRequestForCollection(collection, workspaceGlobalId, query, page, conversationId),
    );
    const teamMembers = selectMembers(state);
    const { data } = await search({ searches }, { signal, threshold: SHORTEST_WAIT });
    for (const { hits = [] } of data?.results ?? [])
      for (const { document, highlight } of hits.toSorted((a, b) => getScore(a) - getScore(b))) {
        if (!document) continue;
        const element = getSearchResultElementFromTypesense(document, { teamMembers }, query, highlight);
        const list = listOf[element.type];
        if (list) lists[list]?.push(element);
      }
    return lists;
  } catch (failure) {
    // An aborted search is expected, for example when the user types on, so it is not reported. It
    // is still thrown, as returning the lists would look like an answer.
    if (!signal?.aborted) crashReporting.captureException(failure);
    throw failure;
  }
}
