import { RestApi } from '@/core/api/RestApi';
import { loadPatiently } from '@/core/helpers/loadPatiently';
import { createAppThunk } from '@/core/store/store';
import type { ResultLists, SearchArguments, SearchPlace } from './types';

/** Loads the key for the search service. It is valid for the active workspace only. */
export const getSearchToken = createAppThunk('v2search/getSearchToken', async () => {
  const { data } = await RestApi.getSearchToken();
  return data.token;
});

const createSearch = (type: string, getPlace: (search: SearchArguments) => SearchPlace) =>
  createAppThunk(type, async (search: SearchArguments, { getState, signal }): Promise<ResultLists> => {
    // The code is loaded with the first search.
    const { findResults } = await loadPatiently(() => import('./findResults'));
    return findResults(getPlace(search), search, getState(), signal);
  });

/** Searches contacts, messages, files and notes, or only one conversation. */
export const searchInInbox = createSearch('v2search/searchInInbox', ({ conversationId }) =>
  conversationId ? 'conversation' : 'inbox',
);
/** Searches the team chat: members, messages, files and groups. */
export const searchInTeamchat = createSearch('v2search/searchInTeamchat', () => 'teamchat');
