import { demoFile } from '../../server/files/demoFile';
import type { Colleague } from '../material/companies';
import { demoPeople } from '../material/companies';
import type { Account, World } from '../world';
import { DAY, type Draft, toTime } from './draft';
import { toAscii } from './toAscii';

const about = (colleague: Colleague) =>
  Object.values(demoPeople).find((one) => one.firstName === colleague.firstName && one.lastName === colleague.lastName)
    ?.about ?? '';

/** The same person has one account in all companies. */
function getAccount(world: World, colleague: Colleague, domain: string): Account {
  const { firstName, lastName } = colleague;
  for (const account of world.accounts.values())
    if (account.firstName === firstName && account.lastName === lastName) return account;
  const id = world.nextId('account');
  const account = {
    id,
    email: `${toAscii(firstName)}.${toAscii(lastName)}@${domain}`,
    firstName,
    lastName,
    publicUserLoginId: `login-${id}`,
    about: about(colleague),
  };
  world.accounts.set(id, account);
  return account;
}

export function buildPeople({ world, workspace, company, inboxIds, now }: Draft) {
  const open = company.inboxes.filter((inbox) => !inbox.closed).map((inbox) => inbox.key);
  company.colleagues.forEach((colleague, index) => {
    const account = getAccount(world, colleague, company.domain);
    const id = world.nextId('member');
    const picture = colleague.picture
      ? demoFile({
          // The id decides what the picture shows, so it must be the same in all workspaces.
          id: `face-${account.id}`,
          name: `${toAscii(colleague.firstName)}.png`,
          createdAt: toTime(now - 400 * DAY),
          look: 'portrait',
        })
      : null;
    if (picture) workspace.files.set(picture.id, picture);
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
              mobile: company.language === 'de' ? `1590555${1000 + index * 37}` : `77009${10000 + index * 373}`,
            },
    });
  });
}
