import { useLoads } from '@/core/helpers/useLoads';
import { store, useAppSelector } from '@/core/store/store';
import { useMembers } from '@/core/store/team/useMembers';
import { searchForGroups } from '../state/chatActions';
import { getSearchHelpers } from '../state/selectSearch';

/** Loads all groups that the user can see, joined or not, and the colleagues. */
export function useSearchGroups() {
  const { isError, isLoaded } = useAppSelector(getSearchHelpers);
  const groups = useLoads(() => store.dispatch(searchForGroups()), { key: 'groups', isQuiet: true });
  const members = useMembers({ isQuiet: true });
  return {
    isError,
    isLoaded,
    /** Whether groups or colleagues are missing after a failure. */
    hasFailed: isError || members.hasFailed,
    refresh: () => Promise.all([groups.refresh(), members.refresh()]),
  };
}
