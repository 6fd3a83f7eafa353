import { RestApi } from '@/core/api/RestApi';
import { loadPatiently } from '@/core/helpers/loadPatiently';
import { createAppThunk } from '@/core/store/store';
import type { ResultLists, SearchArguments, SearchPlace } from './types';

/** The key to the search service, good for the active workspace. */
export const getSearchToken = createAppThunk('v2search/getSearchToken', async () => {
  const { data } = await RestApi.getSearchToken();
  return data.token;
});

const createSearch = (type: string, place: SearchPlace) =>
  createAppThunk(type, async (search: SearchArguments, { getState, signal }): Promise<ResultLists> => {
    // Nobody needs it before the first search.
    const { findResults } = await loadPatiently(() => import('../logic/findResults'));
    return findResults(place, search, getState(), signal);
  });

/** Searches what customers wrote and sent, who they are and what was noted. */
export const searchInInbox = createSearch('v2search/searchInInbox', 'inbox');
/** Searches what colleagues wrote and sent, who they are, and groups. */
export const searchInTeamchat = createSearch('v2search/searchInTeamchat', 'teamchat');
