import { uniqueById } from '@/core/helpers/uniqueById';
import { store } from '@/core/store/store';
import type { ConversationLabel } from '@/model/conversation';
import type { Person } from '@/model/people';
import { getInboxConversationById } from './selectors';
import type { InboxConversation } from './types';

/** What each of the conversations has after the change. */
const getLists = <Item extends { id: string }>(
  ids: string[],
  read: (conversation?: InboxConversation) => Item[] | undefined,
  add: Item[],
  remove: { id: string }[],
): Record<string, Item[]> =>
  Object.fromEntries(
    ids.map((id) => {
      const present = read(getInboxConversationById(store.getState(), id)) ?? [];
      const kept = [...present, ...add].filter((item) => !remove.some((removed) => removed.id === item.id));
      return [id, uniqueById(kept)];
    }),
  );

export const getAssignees = (ids: string[], add: Person[] = [], remove: { id: string }[] = []) =>
  getLists(ids, (conversation) => conversation?.assignedUsers, add, remove);

export const getLabels = (ids: string[], add: ConversationLabel[] = [], remove: { id: string }[] = []) =>
  getLists(ids, (conversation) => conversation?.labels, add, remove);
