import { fuzzySearch } from '@/core/helpers/fuzzySearch';
import type { TeamMember } from '@/core/store/team/team';
import type { V2Chat } from '@/model/teamChat';
import { sortByKeys } from './sortByKeys';

/** To whom one can write: a colleague or a group. */
export type Receiver = V2Chat | TeamMember;

export const isGroup = (receiver: Receiver): receiver is V2Chat => 'type' in receiver && receiver.type === 'GROUP';

const getName = (receiver: Receiver) =>
  (isGroup(receiver) ? receiver.name : receiver.firstName || receiver.lastName || receiver.email) || receiver.id;

/** Groups and people in one order. */
export const sortByName = (receivers: readonly Receiver[] = []) =>
  sortByKeys(receivers, (receiver) => [getName(receiver).toLowerCase()]);

type Searchable = { id: string; firstName?: string; lastName?: string; email?: string; name?: string | null };

const KEYS: (keyof Searchable)[] = ['firstName', 'lastName', 'email', 'name'];

/** By name, not by how well they match. */
export const filterByQuery = (receivers: readonly Receiver[] = [], query = '') =>
  sortByName(fuzzySearch(receivers as readonly Searchable[], query, KEYS) as Receiver[]);
