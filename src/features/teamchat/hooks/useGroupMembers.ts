import { useLoads } from '@/core/helpers/useLoads';
import { store, useAppSelector } from '@/core/store/store';
import { getSortedMembers } from '@/core/store/team/selectors';
import { useMembers } from '@/core/store/team/useMembers';
import { groupMembersIds } from '../logic/groupMembersIds';
import { getChat, getGroupMembers } from '../state/chatActions';
import { getGroup } from '../state/selectGroups';
import { useCloseLostChat } from './useCloseLostChat';

/** The members of the group for a sheet, sorted by name. If the group is gone the sheet closes. */
export function useGroupMembers(id: string) {
  const group = useAppSelector((state) => getGroup(state, id));
  useCloseLostChat(group);
  const team = useAppSelector(getSortedMembers);
  const memberIds = new Set(groupMembersIds(group?.members));
  const teamLoads = useMembers();
  const loads = useLoads(
    (reason) =>
      // The members are stored in the group, so load the group itself if it is missing. After a return it is loaded too,
      // since it may have been deleted.
      reason === 'return' || !getGroup(store.getState(), id)
        ? store.dispatch(getChat(id))
        : store.dispatch(getGroupMembers({ id })),
    { key: id, isQuiet: true },
  );
  return {
    group,
    members: team.filter((member) => memberIds.has(member.id)),
    /** The members are shown with the names of the team. */
    teamLoads,
    hasFailed: loads.hasFailed || teamLoads.hasFailed,
    retry: () => {
      void teamLoads.retry();
      void loads.retry();
    },
    refresh: () => Promise.all([teamLoads.refresh(), loads.refresh()]),
  };
}
