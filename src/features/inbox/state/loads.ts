import { type ActionReducerMapBuilder, current, isDraft } from '@reduxjs/toolkit';
import { isLost } from '@/core/api/errors';
import { isEqual } from '@/core/helpers/isEqual';
import { getActor } from '@/core/session/Actor';
import { fetchUnreadConversations } from '@/core/unread/fetchUnread';
import { getActivityTime, hasActivityTime } from '../logic/getActivityTime';
import { fetchConversations, getConversationDetails, getMessageChannel, type ListLoad } from './actions';
import { getSorting } from './filterSelectors';
import type { InboxState } from './inbox';
import { conversations, helpersAdapter, INBOX_PAGE } from './tables';
import type { InboxFilters } from './types';

const getTable = (state: InboxState) => state.conversations;

/** Adds a conversation to the lists. Each list still shows only those that pass its filters. */
export function addToLists(state: InboxState, id: string) {
  // Reading the plain array is much faster than reading it through immer's draft.
  const listed = isDraft(state.listed) ? current(state.listed) : state.listed;
  if (!listed.includes(id)) state.listed = [...listed, id];
}

/** Whether the filters differ in nothing but the status. Then the lists of both stay loaded side by side. */
const isSameView = (a: InboxFilters, b?: InboxFilters) => isEqual({ ...a, status: b?.status }, b);

/** Replaces the list by the answer, but keeps what live events or the user have changed since the request was sent. */
function replaceList(state: InboxState, requestId: string, { filters, page = 0 }: ListLoad, items: { id: string }[]) {
  const isFurther = page > 0;
  const answered = items.map(({ id }) => id);
  const found = new Set(answered);
  const { entities } = conversations.read(state.conversations);
  const isGone = (id: string) =>
    entities[id]?.status === filters.status && !conversations.isNews(state.conversations, requestId, id);
  const isKept = (id: string) => !found.has(id) && (isFurther || !isGone(id));
  const listed = current(state.listed);
  // A further page overlaps with the list. Rows after the overlap have arrived as live events: they stay last.
  const overlap = listed.findLastIndex((id) => found.has(id));
  const furtherPlace = overlap < 0 ? listed.length : overlap;
  const place = isFurther ? furtherPlace : 0;
  state.listed = [...listed.slice(0, place).filter(isKept), ...answered, ...listed.slice(place).filter(isKept)];
}

export function addLoads(builder: ActionReducerMapBuilder<InboxState>) {
  builder
    .addCase(fetchConversations.pending, (state, { meta: { arg } }) => {
      const { status } = arg.filters;
      if (state.filters && !isSameView(arg.filters, state.filters)) {
        state.listed = [];
        helpersAdapter.removeAll(state.helpers);
      }
      state.filters = arg.filters;
      const known = state.helpers.entities[status] ?? { id: status, page: INBOX_PAGE };
      helpersAdapter.setOne(state.helpers, { ...known, isLoading: true, isError: false });
    })
    .addCase(fetchConversations.fulfilled, (state, { meta: { arg, requestId }, payload: { items, page } }) => {
      conversations.answer(state.conversations, requestId, items);
      const { status } = arg.filters;
      const known = state.helpers.entities[status];
      if (!isSameView(arg.filters, state.filters) || known?.overtaken?.includes(requestId)) return;
      replaceList(state, requestId, arg, items);
      const running = state.conversations.loads.map((load) => load.requestId);
      const overtaken = arg.page ? known?.overtaken : running.slice(0, running.indexOf(requestId));
      const earlierEnd = arg.page ? known?.end : undefined;
      const last = items.findLast(hasActivityTime);
      const isOpenEnded = page.next && last && getSorting(arg.filters, status) === 'NEWEST';
      // Rows can leave the list between two pages. Then the new page ends above rows that are loaded already.
      const end = isOpenEnded ? Math.min(getActivityTime(last), earlierEnd ?? Number.POSITIVE_INFINITY) : undefined;
      const changes = { isLoading: false, isError: false, page, end, overtaken };
      helpersAdapter.updateOne(state.helpers, { id: status, changes });
    })
    .addCase(fetchConversations.rejected, (state, { meta: { arg, aborted, requestId } }) => {
      // A load is aborted only because another one starts.
      if (aborted || !isSameView(arg.filters, state.filters)) return;
      const { status } = arg.filters;
      // A newer refresh makes up for an older one that has failed, but not for a further page.
      if (!arg.page && state.helpers.entities[status]?.overtaken?.includes(requestId)) return;
      helpersAdapter.updateOne(state.helpers, { id: status, changes: { isLoading: false, isError: true } });
    })

    .addCase(getConversationDetails.pending, (state, { meta: { arg: id, requestId } }) => {
      conversations.suppose(state.conversations, { id, isLoading: true, isError: false, lastLoad: requestId });
    })
    .addCase(getConversationDetails.fulfilled, (state, { meta, payload }) => {
      const id = payload.id ?? meta.arg;
      const known = conversations.getTold(state.conversations, id);
      const details = {
        ...payload,
        id,
        assignedUsers: payload.assignedUsers ?? known?.assignedUsers ?? [],
        labels: payload.labels ?? known?.labels ?? [],
        // This answer has fewer fields of the contact than a list or the contact's screen: keep the known ones.
        contact: known?.contact ? { ...payload.contact, ...known.contact } : payload.contact,
        messageChannelConfiguration: payload.messageChannelConfiguration
          ? { ...known?.messageChannelConfiguration, ...payload.messageChannelConfiguration }
          : known?.messageChannelConfiguration,
        isLoading: false,
        isError: false,
      };
      conversations.answer(state.conversations, meta.requestId, [details]);
      addToLists(state, id);
    })
    .addCase(getConversationDetails.rejected, (state, { meta: { arg: id, requestId, aborted }, payload }) => {
      if (isLost(payload)) conversations.remove(state.conversations, id);
      // An aborted load is no failure: its screen was left or covered by a sheet.
      else if (conversations.getTold(state.conversations, id)?.lastLoad === requestId)
        conversations.suppose(state.conversations, { id, isLoading: false, isError: !aborted });
    })
    .addCase(getMessageChannel.fulfilled, (state, { meta, payload }) =>
      conversations.tell(state.conversations, meta.arg.conversationId, { messageChannelConfiguration: payload }),
    )
    // There is no live event when a colleague reads a conversation. Without this, its row would still show unread messages
    // after the counters have left them out.
    .addCase(fetchUnreadConversations.fulfilled, (state, { payload, meta: { arg: workspaceId, requestId } }) => {
      if (workspaceId !== getActor().workspaceId) return;
      const counts = new Map(payload.map(({ id, unreadCount }) => [id, unreadCount]));
      const { ids, entities } = conversations.read(state.conversations);
      for (const id of ids) {
        const unreadCount = counts.get(id) ?? 0;
        const isKnown = (entities[id]?.unreadCount ?? 0) === unreadCount;
        // Not as news: a list that is loading at the same time would keep the row, even if its answer lacks it.
        if (!isKnown && !conversations.isNews(state.conversations, requestId, id))
          conversations.suppose(state.conversations, { id, unreadCount });
      }
    });

  conversations.addLoad(builder, fetchConversations, getTable);
  conversations.addLoad(builder, getConversationDetails, getTable);
  conversations.addLoad(builder, fetchUnreadConversations, getTable);
}
