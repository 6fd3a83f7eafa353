import type { Person } from '../../src/model/people';
import type { MessageSender } from '../../src/model/timeline';
import type { Account, SandboxMember, WorkspaceData } from './world';

/** The member as whom the account works in the workspace. */
export const findMembership = (workspace: WorkspaceData, account: Account): SandboxMember | undefined =>
  [...workspace.members.values()].find((member) => member.accountId === account.id);

export const toPerson = ({ id, globalId, firstName, lastName, profilePicture = null }: SandboxMember): Person => ({
  id,
  globalId,
  firstName,
  lastName,
  profilePicture,
});

/** Members who have left are skipped. */
export const toPersons = (workspace: WorkspaceData, memberIds: Iterable<string>): Person[] =>
  [...memberIds].flatMap((id) => {
    const member = workspace.members.get(id);
    return member ? [toPerson(member)] : [];
  });

export const toSender = (member: SandboxMember): MessageSender => ({
  id: member.id,
  firstName: member.firstName,
  lastName: member.lastName,
  profilePictureUrl: member.profilePicture ?? '',
  messageSource: 'USER',
});

/** The author of activities that the platform itself causes. */
export const systemPerson: Person = {
  id: 'system',
  globalId: 'system',
  firstName: 'System',
  lastName: '',
  profilePicture: null,
};
