import { FILE_ORIGIN } from '../data/fileOrigin';
import type { Account, World } from '../data/world';

export const getPicture = (world: World, account: Account) =>
  [...world.workspaces.values()]
    .flatMap((workspace) => [...workspace.members.values()])
    .find((member) => member.accountId === account.id && member.profilePicture)?.profilePicture;

export const getProfile = (world: World, account: Account, origin: string) => ({
  email: account.email,
  email_verified: true,
  name: `${account.firstName} ${account.lastName}`,
  nickname: account.email.slice(0, account.email.indexOf('@')),
  picture: getPicture(world, account)?.replace(FILE_ORIGIN, origin),
  'https://corvaline.test/publicUserLoginId': account.publicUserLoginId,
});
