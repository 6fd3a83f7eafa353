import { useLoads } from '@/core/helpers/useLoads';
import { store } from '../store';
import { getTeamMembers } from './actions';

/** Brings the table of members up to date while a screen shows them. `query` is a ready query text. */
export function useMembers(query = '') {
  const { isRefreshing, refresh } = useLoads(() => store.dispatch(getTeamMembers(query)), { key: `/users?${query}` });
  return { isRefreshing, refresh: () => refresh() };
}
