import { original } from '@reduxjs/toolkit';
import { replaceEqualDeep } from '@tanstack/react-query';
import type { ConversationStatusValue } from '@/model/conversation';
import { beginLoad, endLoad, type Touched } from '../logic/overlaps';
import { fetchConversations, getConversationDetails, getMessageChannel } from './actions';
import type { InboxState } from './inbox';
import { type Builder, patch } from './optimistic';
import { conversationsAdapter, getPendingInboxHelpers, helpersAdapter, INBOX_PAGE, placeConversations } from './tables';
import type { InboxConversation } from './types';

/**
 * Merges what was loaded into the stored conversations, except for what was changed while the load was under way. A
 * conversation without any difference stays the same record, so that its row is not drawn again. What is gone leaves
 * the list as if it had been moved out of sight; everything else that is known of it stays.
 */
function merge({ conversations }: InboxState, loaded: InboxConversation[], touched: Touched, gone: string[] = []) {
  const stored = original(conversations)?.entities ?? {};
  const moved: InboxConversation[] = gone.flatMap((id) => {
    const known = touched[id] ? undefined : stored[id];
    return known ? [{ ...known, lastActivity: undefined }] : [];
  });
  for (const one of loaded) {
    const known = stored[one.id];
    const fields = touched[one.id] ?? [];
    if (!known) {
      if (!fields.includes('id')) moved.push(one);
      continue;
    }
    const kept = Object.fromEntries(fields.map((field) => [field, known[field]]));
    const merged = replaceEqualDeep(known, { ...known, ...one, ...kept });
    if (merged.lastActivity !== known.lastActivity) moved.push(merged);
    else if (merged !== known) conversations.entities[one.id] = merged;
  }
  placeConversations(conversations, moved);
}

/** Places the ids behind those that are there. The first page begins the order of its status anew. */
function place(state: InboxState, status: ConversationStatusValue, ids: string[], page = 0) {
  const stored = original(state)?.conversations.entities ?? {};
  const placed = new Set(ids);
  const others =
    page === 0
      ? state.order.filter((id) => !placed.has(id) && stored[id] && stored[id].status !== status)
      : state.order;
  state.order = [...new Set([...others, ...ids])];
}

export function addLoads(builder: Builder) {
  builder
    .addCase(fetchConversations.pending, (state, { meta: { arg, requestId } }) => {
      const status = arg.filters?.status ?? 'OPEN';
      if (!arg.keepData) {
        conversationsAdapter.removeAll(state.conversations);
        state.order = [];
        helpersAdapter.setAll(state.helpers, getPendingInboxHelpers(status));
      }
      const page = state.helpers.entities[status]?.page ?? INBOX_PAGE;
      helpersAdapter.setOne(state.helpers, { id: status, isLoading: true, isError: false, page });
      beginLoad(state.overlaps, requestId);
    })
    .addCase(fetchConversations.fulfilled, (state, { meta: { arg, requestId }, payload }) => {
      const { status = 'OPEN', sortBy } = arg.filters ?? {};
      const touched = endLoad(state.overlaps, requestId);
      merge(state, payload.conversations, touched, payload.gone);
      if (sortBy !== 'NEWEST') place(state, status, payload.order, arg.page);
      const changes = { isLoading: false, isError: false, ...(!arg.keepPage && { page: payload.page }) };
      helpersAdapter.updateOne(state.helpers, { id: status, changes });
    })
    .addCase(fetchConversations.rejected, (state, { meta: { arg, requestId, aborted } }) => {
      endLoad(state.overlaps, requestId);
      // Whoever aborts a load has begun another.
      if (aborted) return;
      const changes = { isLoading: false, isError: true };
      helpersAdapter.updateOne(state.helpers, { id: arg.filters?.status ?? 'OPEN', changes });
    })

    .addCase(getConversationDetails.pending, (state, { meta: { arg: id, requestId } }) => {
      const changes = { isLoading: true, isError: false };
      if (state.conversations.entities[id]) patch(state, id, changes);
      else conversationsAdapter.addOne(state.conversations, { id, ...changes });
      beginLoad(state.overlaps, requestId);
    })
    .addCase(getConversationDetails.fulfilled, (state, { meta, payload }) => {
      const touched = endLoad(state.overlaps, meta.requestId);
      const id = payload.id ?? meta.arg;
      const known = original(state.conversations)?.entities[id];
      const details: InboxConversation = {
        ...known,
        ...payload,
        id,
        assignedUsers: payload.assignedUsers ?? known?.assignedUsers ?? [],
        labels: payload.labels ?? known?.labels ?? [],
        // The details know less of the contact than a list or the contact's own screen.
        contact: known?.contact ? { ...payload.contact, ...known.contact } : payload.contact,
        messageChannelConfiguration: payload.messageChannelConfiguration
          ? { ...known?.messageChannelConfiguration, ...payload.messageChannelConfiguration }
          : known?.messageChannelConfiguration,
        isLoading: false,
        isError: false,
      };
      merge(state, [details], touched);
    })
    .addCase(getConversationDetails.rejected, (state, { meta }) => {
      endLoad(state.overlaps, meta.requestId);
      patch(state, meta.arg, { isLoading: false, isError: true });
    })
    .addCase(getMessageChannel.fulfilled, (state, { meta, payload }) =>
      patch(state, meta.arg.conversationId, { messageChannelConfiguration: payload }),
    );
}
