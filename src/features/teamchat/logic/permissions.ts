import { Roles } from '@/model/people';
import type { V2Chat } from '@/model/teamChat';

/** What a member may do with a group. `add` is to add and remove members. */
export type TeamchatPermissions = Record<'edit' | 'add' | 'delete' | 'owner', boolean>;

/** Who can join the group. One without this setting counts as closed. */
export const toOldGroupType = (group?: Pick<V2Chat, 'visibilityStatus'> | null) => group?.visibilityStatus ?? 'CLOSED';

type MaybeMember = { id?: string; role?: string } | null;

/** In public groups administrators may do all that the owner may, except to change the owner and who can join. */
export function getV2TeamChatPermissions(member?: MaybeMember, group?: Partial<V2Chat> | null): TeamchatPermissions {
  const owner = Boolean(member?.id) && group?.owner?.id === member?.id;
  const isPublic = toOldGroupType(group) === 'PUBLIC';
  const edit = owner || (isPublic && member?.role === Roles.admin);
  return { edit, add: edit, delete: edit, owner };
}
