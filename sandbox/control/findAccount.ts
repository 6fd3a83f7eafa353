import type { Account, World } from '../data/world';
import { Refusal } from '../server/Refusal';

/** Finds an account by its e-mail address. Without one, returns the first demo user, who belongs to all workspaces. */
export function findAccount(world: World, email?: string): Account {
  const account = [...world.accounts.values()].find((one) => !email || one.email === email);
  if (!account) throw new Refusal(404, `Nobody here has the e-mail address "${email}"`);
  return account;
}
