import { useLoads } from '@/core/helpers/useLoads';
import { store, useAppSelector } from '@/core/store/store';
import { getTeamMembers } from '@/core/store/team/actions';
import { isNoMembers } from '@/core/store/team/selectors';
import { searchForGroups } from '../state/chatActions';
import { getSearchHelpers } from '../state/selectSearch';

const loadMembers = () => (isNoMembers(store.getState()) ? store.dispatch(getTeamMembers('')) : undefined);

/** Loads all groups that the user can write to, and the colleagues if they are not loaded yet. */
export function useSearchGroups() {
  const { isError, isLoaded } = useAppSelector(getSearchHelpers);
  const groups = useLoads(() => store.dispatch(searchForGroups()), { key: 'groups', isQuiet: true });
  const members = useLoads(loadMembers, { key: 'members', isQuiet: true });
  return {
    isError,
    isLoaded,
    /** Whether groups or colleagues are missing after a failure. */
    hasFailed: isError || members.hasFailed,
    refresh: () => {
      void groups.refresh();
      void members.refresh();
    },
  };
}
