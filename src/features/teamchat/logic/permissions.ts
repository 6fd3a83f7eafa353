import { Roles } from '@/model/people';
import type { TeamchatUser, V2Chat } from '@/model/teamChat';
import { OverviewCategories } from '../state/records';

const TeamchatGroupTypes = { closed: 'CLOSED', public: 'PUBLIC' } as const;
type TeamchatGroupType = (typeof TeamchatGroupTypes)[keyof typeof TeamchatGroupTypes];

/** What a member may do with a group. `add` is to add and remove members. */
export type TeamchatPermissions = Record<'edit' | 'add' | 'delete' | 'owner', boolean>;

type ChatKind = typeof OverviewCategories.group | typeof OverviewCategories.direct;

/** The type of a chat in the form that route parameters use. */
export const toOldChatType = (chat?: { type?: string | null } | null): ChatKind =>
  (chat?.type?.toLowerCase() as ChatKind | undefined) || OverviewCategories.direct;

export const toOldGroupType = (group?: Pick<V2Chat, 'visibilityStatus'> | null): TeamchatGroupType =>
  group?.visibilityStatus ?? TeamchatGroupTypes.closed;

/** A person, in the form that lists of members need. */
export type OldMember = {
  id: string;
  firstName: string;
  lastName: string;
  profileImageUrl?: string | null;
  role: 'USER';
};

export const toOldMember = (user?: Partial<TeamchatUser> & Pick<TeamchatUser, 'id'>): OldMember | undefined =>
  user && {
    id: user.id,
    firstName: user.firstName ?? '',
    lastName: user.lastName ?? '',
    profileImageUrl: user.profilePicture,
    role: Roles.user,
  };

type MaybeMember = { id?: string; role?: string } | null;

/** The owner may do everything. Administrators may do the same in public groups, except to change the owner. */
export function getV2TeamChatPermissions(member?: MaybeMember, group?: Partial<V2Chat> | null): TeamchatPermissions {
  const owner = Boolean(member?.id) && group?.owner?.id === member?.id;
  const isPublic = toOldGroupType(group) === TeamchatGroupTypes.public;
  const edit = owner || (isPublic && member?.role === Roles.admin);
  return { edit, add: edit, delete: edit, owner };
}
