import { useState } from 'react';
import { useAppSelector } from '@/core/store/store';
import { getSortedMembers } from '@/core/store/team/selectors';

/**
 * Who is to be in a group. Only what the person decides here is kept, and applied to the members as they are: whomever
 * a colleague adds in the meantime stays in.
 */
export function useMemberChoice(memberIds: readonly string[]) {
  const colleagues = useAppSelector(getSortedMembers);
  const [decided, setDecided] = useState<Record<string, boolean>>({});
  const isMember = (id: string) => memberIds.includes(id);
  const isChosen = ({ id }: { id: string }) => decided[id] ?? isMember(id);
  return {
    colleagues,
    chosen: colleagues.filter(isChosen),
    isChanged: Object.entries(decided).some(([id, isWanted]) => isWanted !== isMember(id)),
    toggle: (id: string) => setDecided({ ...decided, [id]: !isChosen({ id }) }),
  };
}
