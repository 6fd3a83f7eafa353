import { createSelector } from '@reduxjs/toolkit';
import type { Contact } from '@/model/contact';
import type { RootState } from '../store';
import { lookups } from './lookups';
import { sortMembers } from './sortMembers';
import { membersAdapter, type TeamMember } from './team';

const NOBODY: Partial<TeamMember> = {};

const { selectAll, selectById, selectEntities } = membersAdapter.getSelectors((state: RootState) => state.team.members);

export const selectMembers = selectAll;
/** Without members of whom only the presence is known yet. Lists cannot show those, since they have no name. */
export const selectLoadedMembers = createSelector([selectMembers], (members) =>
  members.filter(({ firstName }) => firstName !== undefined),
);
export const selectMemberById = (state: RootState, id: string): TeamMember | undefined => selectById(state, id);

/** An empty record when no id is given. */
export const getMemberById = (state: RootState, id?: string | null): Partial<TeamMember> | undefined =>
  id ? selectById(state, id) : NOBODY;

export const getMembers = createSelector([selectEntities, (_: RootState, ids?: string[]) => ids], (members, ids = []) =>
  sortMembers(ids.flatMap((id) => members[id] ?? [])),
);

export const getSortedMembers = createSelector([selectLoadedMembers], (members) => sortMembers(members));

export const isNoMembers = (state: RootState) => selectLoadedMembers(state).length === 0;

/** The members who have access to the inboxes of all these conversations, the signed-in user first. */
export function getSortedMembersWithInboxPermissions(state: RootState, conversationIds: string[]): TeamMember[] {
  const conversations = conversationIds.map((id) => lookups.getConversation(state, id));
  const inboxIds = new Set(conversations.map((found) => found?.inboxId || found?.inbox?.id));
  // Everybody has access to a single conversation without an inbox. If there are several conversations, one without an
  // inbox excludes everybody.
  if (conversations.length === 1) inboxIds.delete(undefined);
  const mayWorkInAll = ({ inboxIds: allowed = [] }: TeamMember) =>
    [...inboxIds].every((id) => id !== undefined && allowed.includes(id));
  return sortMembers(selectLoadedMembers(state).filter(mayWorkInAll), { withSelfFirst: true });
}

function toMember({ id, firstName, lastName, displayName }: Pick<Contact, 'id'> & Partial<Contact>) {
  const [first = '', ...others] = displayName?.trim().split(/\s+/) ?? [];
  // Not for a single missing part: "Anna Maria" without a last name would become "Anna Maria Maria".
  const names = firstName || lastName ? { firstName, lastName } : { firstName: first, lastName: others.join(' ') };
  return {
    id,
    globalId: id,
    firstName: names.firstName ?? '',
    lastName: names.lastName ?? '',
    email: '',
    role: 'CONTACT' as const,
    invitationPending: false,
  };
}

/** For senders of messages and reactions: these can be colleagues or the contact. */
export const getMemberByIdWithFallbackToContact = createSelector(
  [selectMemberById, (state: RootState, id: string) => lookups.getContact(state, id)],
  (member, contact) =>
    member
      ? { member, variant: 'member' as const }
      : { member: contact && toMember(contact), variant: 'contact' as const },
);
