import { useLoads } from '@/core/helpers/useLoads';
import { store, useAppSelector } from '../store';
import { getTeamMembers } from './actions';
import { isNoMembers } from './selectors';

type Options = {
  /** False while the screen does not show the members yet. */
  isNeeded?: boolean;
  /** Play no haptic feedback when the load fails. */
  isQuiet?: boolean;
};

/**
 * Loads the members when a screen shows them, even if they are known: no event tells that somebody has joined the
 * workspace, and the app can stay open for weeks.
 */
export function useMembers({ isNeeded = true, isQuiet }: Options = {}) {
  const isKnown = !useAppSelector(isNoMembers);
  return useLoads(() => store.dispatch(getTeamMembers()), { key: isNeeded ? 'members' : '', isQuiet, isKnown });
}
