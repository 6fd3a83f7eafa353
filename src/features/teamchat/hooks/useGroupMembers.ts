import { isSameList } from '@/core/helpers/isSameList';
import { useLoads } from '@/core/helpers/useLoads';
import { store, useAppSelector } from '@/core/store/store';
import { getMembers } from '@/core/store/team/selectors';
import { useMembers } from '@/core/store/team/useMembers';
import { groupMembersIds } from '../logic/groupMembersIds';
import { getChat, getGroupMembers } from '../state/chatActions';
import { getGroup } from '../state/selectGroups';
import { useCloseLostChat } from './useCloseLostChat';

/** The members of the group for a sheet, sorted by name. If the group is gone the sheet closes. */
export function useGroupMembers(id: string) {
  const group = useAppSelector((state) => getGroup(state, id));
  useCloseLostChat(group);
  const members = useAppSelector(
    (state) => getMembers(state, groupMembersIds(getGroup(state, id)?.members)),
    isSameList,
  );
  const teamLoads = useMembers();
  const loads = useLoads(
    (reason) =>
      // Load the group itself if it is missing: the members are stored in it.
      reason === 'return' || !getGroup(store.getState(), id)
        ? store.dispatch(getChat(id))
        : store.dispatch(getGroupMembers({ id })),
    { key: id, isQuiet: true },
  );
  return {
    group,
    members,
    /** The members are shown with the names of the team. */
    teamLoads,
    hasFailed: loads.hasFailed || teamLoads.hasFailed,
    retry: () => {
      void teamLoads.retry();
      void loads.retry();
    },
    refresh: () => {
      void teamLoads.refresh();
      void loads.refresh();
    },
  };
}
