/*
 * Makes the company's colleagues members of the workspace and links each to an account in the
 * world, which other workspaces share. The inbox ids must be known beforehand. Members are stored
 * in the order of the company's list, and other builders rely on it: buildDrafts writes as the
 * first member, and pickAssignees favours the first and third.
 */
import { addDemoFile } from '../files/addDemoFile';
import type { Colleague } from '../material/companies';
import type { Account, World } from '../world';
import { DAY, type Scaffold, toTime } from './scaffold';
import { toAscii } from './toAscii';

/** The same person has one account in all companies, which is added with the first one. */
function findOrAddAccount(world: World, colleague: Colleague, domain: string): Account {
  const { firstName, lastName, about = '' } = colleague;
  // The names must match exactly. An account that is found keeps its mail address and text, so the
  // domain of a later company has no effect on it.
  for (const account of world.accounts.values())
    if (account.firstName === firstName && account.lastName === lastName) return account;
  const id = world.nextId('account');
  const account = {
    id,
    email: `${toAscii(firstName)}.${toAscii(lastName)}@${domain}`,
    firstName,
    lastName,
    publicUserLoginId: `login-${id}`,
    about,
  };
  world.accounts.set(id, account);
  return account;
}

export function buildPeople({ world, workspace, company, inboxIds, now }: Scaffold) {
  // Colleagues without a list of their own get these inboxes. Closed ones are reached only by
  // naming them in a colleague's list.
  const open = company.inboxes.filter((inbox) => !inbox.closed).map((inbox) => inbox.key);
  company.colleagues.forEach((colleague, index) => {
    const account = findOrAddAccount(world, colleague, company.domain);
    const id = world.nextId('member');
    const picture = colleague.picture
      ? addDemoFile(workspace, {
          // The id decides what the picture shows, so it must be the same in all workspaces.
          id: `face-${account.id}`,
          name: `${toAscii(colleague.firstName)}.png`,
          createdAt: toTime(now - 400 * DAY),
          look: 'portrait',
        })
      : null;
    // Every third colleague, at index 2, 5 and so on, has no mobile number. Elsewhere the index is
    // added to 10 or 100, which keeps the numbers distinct and, for a team of this size, equally
    // long.
    workspace.members.set(id, {
      id,
      globalId: world.nextId('global'),
      accountId: account.id,
      firstName: colleague.firstName,
      lastName: colleague.lastName,
      email: account.email,
      role: colleague.role,
      profilePicture: picture?.fileUrl ?? null,
      inboxIds: (colleague.inboxes ?? open).flatMap((key) => inboxIds.get(key) ?? []),
      language: colleague.language ?? company.language.toUpperCase(),
      mobileNumber:
        index % 3 === 2
          ? null
          : {
              mobilePrefix: company.language === 'de' ? '49' : '44',
              mobile: company.language === 'de' ? `17139200${10 + index}` : `7700900${100 + index}`,
            },
    });
  });
}
