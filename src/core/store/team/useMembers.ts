import { useLoads } from '@/core/helpers/useLoads';
import { store } from '../store';
import { getTeamMembers } from './actions';

/** Loads the members while a screen shows them. `query`: a complete query string. */
export function useMembers(query = '') {
  const { isRefreshing, refresh } = useLoads(() => store.dispatch(getTeamMembers(query)), { key: `/users?${query}` });
  return { isRefreshing, refresh };
}
