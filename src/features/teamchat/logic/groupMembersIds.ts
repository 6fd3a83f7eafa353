import type { GroupMemberRef } from '@/model/teamChat';

/** The ids of the members, without those who have left the workspace. */
export const groupMembersIds = (members: readonly Partial<GroupMemberRef>[] = []) =>
  members.flatMap(({ id, isDeleted }) => (id && !isDeleted ? id : []));
