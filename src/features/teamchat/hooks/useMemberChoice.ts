import { useState } from 'react';
import { useAppSelector } from '@/core/store/store';
import { getSortedMembers } from '@/core/store/team/selectors';
import type { GroupMemberRef } from '@/model/teamChat';
import { groupMembersIds } from '../logic/groupMembersIds';

/**
 * The choice of a group's members. It stores only the user's changes and applies them to the present members. So a
 * member whom a colleague adds meanwhile stays in the group.
 */
export function useMemberChoice(members?: readonly GroupMemberRef[]) {
  const colleagues = useAppSelector(getSortedMembers);
  const [decided, setDecided] = useState<Record<string, boolean>>({});
  const memberIds = new Set(groupMembersIds(members));
  const isChosen = ({ id }: { id: string }) => decided[id] ?? memberIds.has(id);
  return {
    colleagues,
    chosen: colleagues.filter(isChosen),
    isChanged: Object.entries(decided).some(([id, isWanted]) => isWanted !== memberIds.has(id)),
    toggle: (id: string) => setDecided((latest) => ({ ...latest, [id]: !(latest[id] ?? memberIds.has(id)) })),
    /** Returns these members with the user's changes. */
    apply: (current: readonly GroupMemberRef[] = []): GroupMemberRef[] => {
      const added = colleagues.filter(({ id }) => decided[id] && !current.some((one) => one.id === id));
      return [
        ...current.filter(({ id }) => decided[id] !== false),
        ...added.map(({ id, globalId = '' }) => ({ id, globalId, isDeleted: false })),
      ];
    },
  };
}
