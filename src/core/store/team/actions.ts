import { RestApi } from '@/core/api/RestApi';
import { createAppThunk } from '../store';

/** `query`: a complete query string, or "" for all members. */
export const getTeamMembers = createAppThunk('team/getTeamMembers', async (query: string | undefined = '') => {
  const { data } = await RestApi.getTeamMembers(query);
  return data;
});
