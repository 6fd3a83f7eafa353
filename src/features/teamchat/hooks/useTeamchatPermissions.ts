/*
 * Works out the permissions from the signed-in user and the group, and renames the four flags for
 * the screens. A null group is passed on unchanged.
 */
import { useCurrentUser } from '@/core/store/team/useCurrentUser';
import type { V2Chat } from '@/model/teamChat';
import { getV2TeamChatPermissions } from '../logic/permissions';

/** What the signed-in user may do with the group. */
export function useTeamchatPermissions(group: V2Chat | null) {
  const permissions = getV2TeamChatPermissions(useCurrentUser(), group);
  return {
    isEditingGroupAvailable: permissions.edit,
    isAddingTeamMembersAvailable: permissions.add,
    isDeletingGroupAvailable: permissions.delete,
    isOwner: permissions.owner,
  };
}
