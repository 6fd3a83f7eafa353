import { RestApi } from '@/core/api/RestApi';
import { loadPatiently } from '@/core/helpers/loadPatiently';
import { createAppThunk } from '@/core/store/store';
import type { ResultLists, SearchArguments } from './types';

/** The key to the search service, good for the active workspace. */
export const getSearchToken = createAppThunk('v2search/getSearchToken', async () => {
  const { data } = await RestApi.getSearchToken();
  return data.token;
});

/** Searches what customers wrote and sent, who they are and what was noted. */
export const searchInInbox = createAppThunk(
  'v2search/searchInInbox',
  async (search: SearchArguments, { getState, signal }): Promise<ResultLists> => {
    // Nobody needs it before the first search.
    const { findInInbox } = await loadPatiently(() => import('../logic/findInInbox'));
    return findInInbox(search, getState(), signal);
  },
);
