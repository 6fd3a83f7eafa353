import { isSameList } from '@/core/helpers/isSameList';
import { useLoads } from '@/core/helpers/useLoads';
import { store, useAppSelector } from '@/core/store/store';
import { getMembers } from '@/core/store/team/selectors';
import { useMembers } from '@/core/store/team/useMembers';
import { groupMembersIds } from '../logic/groupMembersIds';
import { getChat, getGroupMembers } from '../state/chatActions';
import { getGroup } from '../state/selectGroups';
import { useCloseLostChat } from './useCloseLostChat';

/** Who is in the group that a sheet is about, by name. Without the group the sheet closes. */
export function useGroupMembers(id: string) {
  const group = useAppSelector((state) => getGroup(state, id));
  useCloseLostChat(group);
  const members = useAppSelector(
    (state) => getMembers(state, groupMembersIds(getGroup(state, id)?.members)),
    isSameList,
  );
  const colleagues = useMembers();
  const loads = useLoads(
    (reason) =>
      // Members alone find no place where the group itself is missing.
      reason === 'return' || !getGroup(store.getState(), id)
        ? store.dispatch(getChat(id))
        : store.dispatch(getGroupMembers({ id, variant: 'base' })),
    { key: id, isQuiet: true },
  );
  return {
    group,
    members,
    isLoading: loads.isLoading,
    retry: loads.retry,
    refresh: () => {
      void colleagues.refresh();
      void loads.refresh();
    },
  };
}
