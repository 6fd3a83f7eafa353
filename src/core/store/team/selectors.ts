import { createSelector } from '@reduxjs/toolkit';
import type { Contact } from '@/model/contact';
import { getFirstAndLastNameFromDisplayName } from '@/model/names';
import type { RootState } from '../store';
import { lookups } from './lookups';
import { sortMembers } from './sortMembers';
import { membersAdapter, type TeamMember } from './team';

const NOBODY: Partial<TeamMember> = {};

const { selectAll, selectById, selectEntities, selectTotal } = membersAdapter.getSelectors(
  (state: RootState) => state.team.members,
);

export const selectMembers = selectAll;
export const selectMemberById = (state: RootState, id: string): TeamMember | undefined => selectById(state, id);

/** An empty record when no id is given. */
export const getMemberById = (state: RootState, id?: string | null): Partial<TeamMember> | undefined =>
  id ? selectById(state, id) : NOBODY;

export const getMembers = createSelector([selectEntities, (_: RootState, ids?: string[]) => ids], (members, ids = []) =>
  sortMembers(ids.flatMap((id) => members[id] ?? [])),
);

export const getSortedMembers = createSelector([selectMembers], (members) => sortMembers(members));

export const isNoMembers = (state: RootState) => selectTotal(state) === 0;

/** The members who may work in the inboxes of all these conversations, the signed-in user first. */
export function getSortedMembersWithInboxPermissions(state: RootState, conversationIds: string[]): TeamMember[] {
  const conversations = conversationIds.map((id) => lookups.getConversation(state, id));
  const inboxIds = new Set(conversations.map((found) => found?.inboxId || found?.inbox?.id));
  // A single conversation without an inbox is open to everybody; among several it is open to nobody.
  if (conversations.length === 1) inboxIds.delete(undefined);
  const mayWorkInAll = ({ inboxIds: allowed = [] }: TeamMember) =>
    [...inboxIds].every((id) => id !== undefined && allowed.includes(id));
  return sortMembers(selectMembers(state).filter(mayWorkInAll), { withSelfFirst: true });
}

function toMember({ id, firstName, lastName, displayName }: Pick<Contact, 'id'> & Partial<Contact>) {
  const names = getFirstAndLastNameFromDisplayName(displayName);
  return {
    id,
    globalId: id,
    firstName: firstName || names.firstName,
    lastName: lastName || names.lastName,
    email: '',
    role: 'CONTACT' as const,
    invitationPending: false,
  };
}

/** For senders and reactions, which may be a colleague's or the contact's own. */
export const getMemberByIdWithFallbackToContact = createSelector(
  [
    (state: RootState, id: string) => selectById(state, id) as TeamMember | undefined,
    (state: RootState, id: string) => lookups.getContact(state, id),
  ],
  (member, contact) =>
    member
      ? { member, variant: 'member' as const }
      : { member: contact && toMember(contact), variant: 'contact' as const },
);
