/*
 * Serves what users see of themselves and their colleagues, and their invitations. One account can
 * have a member record in several workspaces; the routes under `withoutWorkspace` work from the
 * account, the others from the member of the current workspace. Accepting an invitation is what
 * links the two, by creating a member record for the account. Profile changes are written to the
 * member record and so affect one workspace only.
 */
import { parsePhoneNumberFromString } from 'libphonenumber-js';
import type { CurrentUser, Member, MobileNumber, UserWorkspace, WorkspaceInvite } from '../../src/model/people';
import { findMembership } from '../data/people';
import type { SandboxMember } from '../data/world';
import type { AccountCall, Call, Endpoints } from '../server/api';
import { Refusal } from '../server/Refusal';
import { findFile } from './find';

/**
 * Strips the fields that colleagues should not receive. Everything else passes through, so a
 * private field added to `SandboxMember` has to be named here too.
 */
const toMember = ({ accountId, language, mobileNumber, ...member }: SandboxMember): Member => member;

const toCurrentUser = ({ member, workspace }: Pick<Call, 'member' | 'workspace'>): CurrentUser => ({
  id: member.id,
  globalId: member.globalId,
  firstName: member.firstName,
  lastName: member.lastName,
  email: member.email,
  role: member.role,
  language: member.language,
  profilePictureUrl: member.profilePicture,
  mobileNumber: member.mobileNumber,
  workspace: { id: workspace.id, globalId: workspace.globalId, name: workspace.name },
});

/** Divides "491701234567" into the calling code and the rest. */
function toMobileNumber(digits: string): MobileNumber {
  // The library reads a number as international only with a leading plus, which clients leave out.
  // The digit test comes first, so input that already has a plus or contains spaces is refused.
  const number = /^\d+$/.test(digits) ? parsePhoneNumberFromString(`+${digits}`) : undefined;
  if (!number) throw new Refusal(409, `"${digits}" is no phone number`);
  return { mobilePrefix: number.countryCallingCode, mobile: number.nationalNumber };
}

/** Clients send the whole record. Only what users may change about themselves is read. */
function changeUser(call: Call): void {
  const { member, fields } = call;
  const firstName = fields.text('firstName').trim();
  const lastName = fields.text('lastName').trim();
  const language = fields.text('language');
  if (!/^[A-Z]{2}$/.test(language)) throw new Refusal(400, `language: expected two capitals, got "${language}"`);
  const phoneNumber = fields.textOrNull('phoneNumber');
  // Changes are collected and assigned in one step at the end, so a refused phone number or file
  // leaves the record untouched.
  const changes: Partial<SandboxMember> = { firstName, lastName, language };
  // An empty or null phone number keeps the stored one.
  if (phoneNumber) changes.mobileNumber = toMobileNumber(phoneNumber);
  // Three cases: a missing field keeps the picture, null removes it, and an id sets the address of
  // that file.
  if (fields.has('profilePictureFileId')) {
    const fileId = fields.textOrNull('profilePictureFileId');
    changes.profilePicture = fileId === null ? null : findFile(call, fileId).fileUrl;
  }
  Object.assign(member, changes);
}

export const users: Endpoints = (api) => {
  const ownInvitation = ({ account, params }: AccountCall) => {
    const invitation = api.world.invitations.get(params.id);
    // An unknown id gives `undefined` here and fails the comparison as well, so a foreign
    // invitation and a missing one get the same answer.
    if (invitation?.accountId !== account.id) throw new Refusal(404, `There is no invitation "${params.id}"`);
    return invitation;
  };

  api.withoutWorkspace.get('/v1/users/workspaces', ({ account }) =>
    [...api.world.workspaces.values()].flatMap((workspace): UserWorkspace[] => {
      const member = findMembership(workspace, account);
      if (!member) return [];
      const { id, name, logoUrl, members } = workspace;
      // `userId` is the global id, not the id of the member record. It equals `globalId` in the
      // answer of /v1/users/me.
      return [{ workspaceId: id, userId: member.globalId, name, logoUrl, membersCount: members.size }];
    }),
  );

  api.withoutWorkspace.get('/v1/users/invites', ({ account }) =>
    [...api.world.invitations.values()].flatMap((invitation): WorkspaceInvite[] => {
      const workspace = api.world.workspaces.get(invitation.workspaceId);
      if (!workspace || invitation.accountId !== account.id) return [];
      const { id, name, logoUrl, members } = workspace;
      return [{ id: invitation.id, logoUrl, workspace: { id, name, membersCount: members.size } }];
    }),
  );

  api.withoutWorkspace.put('/v1/users/invites/:id/accept', (call) => {
    const { id, workspaceId } = ownInvitation(call);
    const workspace = api.world.workspaces.get(workspaceId);
    // The invitation is used up even if its workspace is gone or the account already belongs to
    // it. In the second case no further record is made, so an account does not get two in one
    // workspace.
    api.world.invitations.delete(id);
    if (!workspace || findMembership(workspace, call.account)) return undefined;
    const { id: accountId, firstName, lastName, email } = call.account;
    const member: SandboxMember = {
      id: api.world.nextId('member'),
      globalId: api.world.nextId('global'),
      accountId,
      firstName,
      lastName,
      email,
      role: 'SUPERVISOR',
      inboxIds: [...workspace.inboxes.keys()],
      language: 'EN',
      mobileNumber: null,
    };
    workspace.members.set(member.id, member);
    return undefined;
  });

  api.withoutWorkspace.put('/v1/users/invites/:id/reject', (call) => {
    api.world.invitations.delete(ownInvitation(call).id);
    return undefined;
  });

  api.get('/v1/users/me', toCurrentUser);
  api.put('/v4/users/me', (call) => {
    changeUser(call);
    return toCurrentUser(call);
  });
  api.get('/v1/users', ({ workspace }) => [...workspace.members.values()].map(toMember));
};
