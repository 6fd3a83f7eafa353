import type { GroupMemberRef } from '@/model/teamChat';

/** Whoever has left the workspace is no member any more. */
export const groupMembersIds = (members: readonly Partial<GroupMemberRef>[] = []) =>
  members.flatMap(({ id, isDeleted }) => (id && !isDeleted ? id : []));
