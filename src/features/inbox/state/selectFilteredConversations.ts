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

/** Those of the lists, newest activity first. Others are only known, because a link or a search has opened them. */
export const getInboxConversations = createSelector([selectAll, getListed], (conversations, listed) => {
  const ids = new Set(listed);
  return conversations.filter(({ id }) => ids.has(id));
});

/** Rows that the platform has not placed come last, in the order in which they are. */
function sortByPlace(list: InboxConversation[], order: string[]) {
  const places = new Map(order.map((id, index) => [id, index]));
  const getPlace = ({ id }: InboxConversation) => places.get(id) ?? order.length;
  return list.sort((a, b) => getPlace(a) - getPlace(b));
}

/** Older rows are known here and there. They show once all that stands before them is loaded. */
const cutOff = (list: InboxConversation[], end: number) =>
  list.slice(0, 1 + list.findLastIndex((one) => getActivityTime(one) >= end));

const createListSelector = (status: ConversationStatusValue) =>
  createSelector(
    [
      getInboxConversations,
      getAppliedFilters,
      getSignedInUser,
      getListed,
      (state: RootState) => getInboxHelperByStatus(state, status)?.end ?? 0,
      () => isShare,
    ],
    (conversations, filters, user, order, end, isSharing) => {
      if (isSharing)
        return conversations.filter(
          (one) => status === 'OPEN' && one.status === 'OPEN' && !(one.openUntil && isExpired(one.openUntil)),
        );
      const passes = toFilterTest(filters, user);
      const list = conversations.filter((one) => one.status === status && passes(one));
      return getSorting(filters, status) === 'NEWEST' ? cutOff(list, end) : sortByPlace(list, order);
    },
    // A change elsewhere in the inbox leaves the very same list, and nothing is drawn again.
    { memoizeOptions: { resultEqualityCheck: isSameList } },
  );

// One selector for each list: they are shown side by side and must not push each other's result out.
const lists = new Map<ConversationStatusValue, ReturnType<typeof createListSelector>>();

/** The rows of a status tab, in order. */
export function selectFilteredConversations(state: RootState, status: ConversationStatusValue): InboxConversation[] {
  const select = lists.get(status) ?? createListSelector(status);
  lists.set(status, select);
  return select(state);
}
