import { useLoads } from '@/core/helpers/useLoads';
import { store, useAppSelector } from '../store';
import { getTeamMembers } from './actions';
import { isNoMembers } from './selectors';

/** Loads the members while a screen shows them. */
export function useMembers() {
  const isKnown = !useAppSelector(isNoMembers);
  return useLoads(() => store.dispatch(getTeamMembers()), { key: 'members', isKnown });
}

const loadMissing = () => (isNoMembers(store.getState()) ? store.dispatch(getTeamMembers()) : undefined);

/** Loads the members only if there are none yet, for example because the load at the start has failed. */
export function useMissingMembers(isNeeded = true) {
  const isKnown = !useAppSelector(isNoMembers);
  return useLoads(loadMissing, { key: isNeeded ? 'members' : '', isQuiet: true, isKnown });
}
