import { RestApi } from '@/core/api/RestApi';
import { createAppThunk } from '../store';

/** `query` is a ready query text, "" for everybody. */
export const getTeamMembers = createAppThunk('team/getTeamMembers', async (query: string | undefined = '') => {
  const { data } = await RestApi.getTeamMembers(query);
  return data;
});
