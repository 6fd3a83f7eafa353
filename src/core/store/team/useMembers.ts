import { useLoads } from '@/core/helpers/useLoads';
import { store } from '../store';
import { getTeamMembers } from './actions';

/** Loads the members while a screen shows them. `query`: a complete query string. */
export function useMembers(query = '') {
  const { isRefreshing, hasFailed, refresh, retry } = useLoads(() => store.dispatch(getTeamMembers(query)), {
    key: `/users?${query}`,
  });
  return { isRefreshing, hasFailed, refresh, retry };
}
