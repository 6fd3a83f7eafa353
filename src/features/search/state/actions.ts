import { RestApi } from '@/core/api/RestApi';
import { createAppThunk } from '@/core/store/store';

/** The key to the search service, good for the active workspace. */
export const getSearchToken = createAppThunk('v2search/getSearchToken', async () => {
  const { data } = await RestApi.getSearchToken();
  return data.token;
});
