/*
 * Turns an account into the profile claims that the userinfo route returns, and looks up its
 * picture among its workspace memberships.
 */
import { FILE_ORIGIN } from '../data/fileOrigin';
import { findMembership } from '../data/people';
import type { Account, World } from '../data/world';

/** The account's picture in the first workspace that has one. */
export const getPicture = (world: World, account: Account) =>
  [...world.workspaces.values()].map((workspace) => findMembership(workspace, account)?.profilePicture).find(Boolean);

export const getProfile = (world: World, account: Account, origin: string) => ({
  email: account.email,
  email_verified: true,
  name: `${account.firstName} ${account.lastName}`,
  nickname: account.email.slice(0, account.email.indexOf('@')),
  picture: getPicture(world, account)?.replace(FILE_ORIGIN, origin),
  'https://corvaline.test/publicUserLoginId': account.publicUserLoginId,
});
