import { createSelector } from '@reduxjs/toolkit';
import { isSameList } from '@/core/helpers/isSameList';
import { isShare } from '@/core/session/shareMode';
import { getSignedInUser } from '@/core/store/account/selectors';
import type { RootState } from '@/core/store/store';
import type { ConversationStatusValue } from '@/model/conversation';
import { isExpired } from '@/model/isExpired';
import { getActivityTime } from '../logic/getActivityTime';
import { toFilterTest } from '../logic/toFilterTest';
import { getAppliedFilters, getSorting } from './filterSelectors';
import { getInboxHelperByStatus } from './selectors';
import { conversations as table } from './tables';
import type { InboxConversation } from './types';

const { selectAll } = table.getSelectors((state: RootState) => state.inbox.conversations);
const getListed = (state: RootState) => state.inbox.listed;

/** The listed conversations, newest activity first. The store also has others, such as those that have left the list. */
const getInboxConversations = createSelector([selectAll, getListed], (conversations, listed) => {
  const ids = new Set(listed);
  return conversations.filter(({ id }) => ids.has(id));
});

/** Sorts as the platform has answered. The conversations that arrived since are at the end of `order`. */
function sortByPlace(list: InboxConversation[], order: string[]) {
  const places = new Map(order.map((id, index) => [id, index]));
  const getPlace = ({ id }: InboxConversation) => places.get(id) ?? order.length;
  return list.sort((a, b) => getPlace(a) - getPlace(b));
}

/** Hides rows older than the loaded pages: there may be others in between that are not loaded yet. */
const cutOff = (list: InboxConversation[], end: number) =>
  list.slice(0, 1 + list.findLastIndex((one) => getActivityTime(one) >= end));

/** Remembers for each conversation whether it passes: live events change only some of thousands. */
const getFilterTest = createSelector([getAppliedFilters, getSignedInUser], (filters, user) => {
  const passes = toFilterTest(filters, user);
  const known = new WeakMap<InboxConversation, boolean>();
  return (one: InboxConversation): boolean => {
    const answer = known.get(one) ?? passes(one);
    known.set(one, answer);
    return answer;
  };
});

const createListSelector = (status: ConversationStatusValue) =>
  createSelector(
    [
      getInboxConversations,
      getAppliedFilters,
      getFilterTest,
      getListed,
      (state: RootState) => getInboxHelperByStatus(state, status)?.end ?? 0,
      () => isShare,
    ],
    (conversations, filters, passes, order, end, isSharing) => {
      // Something can be shared only with customers who can be answered now.
      if (isSharing)
        return conversations.filter(
          (one) => status === 'OPEN' && one.status === 'OPEN' && !(one.openUntil && isExpired(one.openUntil)),
        );
      const list = conversations.filter((one) => one.status === status && passes(one));
      return getSorting(filters, status) === 'NEWEST' ? cutOff(list, end) : sortByPlace(list, order);
    },
    // Keeps the same array while its rows are the same, so that the list does not render for other changes.
    { memoizeOptions: { resultEqualityCheck: isSameList } },
  );

// One selector for each status: `isSameList` compares with the last result only, and several lists are mounted at once.
const lists = new Map<ConversationStatusValue, ReturnType<typeof createListSelector>>();

/** The rows of a status tab, in order. */
export function selectFilteredConversations(state: RootState, status: ConversationStatusValue): InboxConversation[] {
  const select = lists.get(status) ?? createListSelector(status);
  lists.set(status, select);
  return select(state);
}
