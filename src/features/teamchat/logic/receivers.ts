import { fuzzySearch } from '@/core/helpers/fuzzySearch';
import type { TeamMember } from '@/core/store/team/team';
import type { V2Chat } from '@/model/teamChat';
import { sortByKeys } from './sortByKeys';

/** A colleague or a group to write to. */
export type TeamchatReceiver = V2Chat | TeamMember;

export const isGroup = (receiver: TeamchatReceiver): receiver is V2Chat =>
  'type' in receiver && receiver.type === 'GROUP';

const getName = (receiver: TeamchatReceiver) =>
  (isGroup(receiver) ? receiver.name : receiver.firstName || receiver.lastName || receiver.email) || receiver.id;

/** Sorts groups and people together by name. */
const sortByName = (receivers: readonly TeamchatReceiver[]) =>
  sortByKeys(receivers, (receiver) => [getName(receiver).toLowerCase()]);

/** The fields in which a receiver can be found. Groups have a `name`, colleagues the others. */
type Searchable = { id: string; firstName?: string; lastName?: string; email?: string; name?: string | null };

const KEYS: (keyof Searchable)[] = ['firstName', 'lastName', 'email', 'name'];

/** The receivers that match the query, sorted by name and not by the best match. */
export const filterByQuery = (receivers: readonly TeamchatReceiver[], query: string) =>
  sortByName(fuzzySearch(receivers as readonly Searchable[], query, KEYS) as TeamchatReceiver[]);
