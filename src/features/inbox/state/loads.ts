import { type ActionReducerMapBuilder, current } from '@reduxjs/toolkit';
import { isForbidden, NotFoundError } from '@/core/api/errors';
import { fetchConversations, getConversationDetails, getMessageChannel } from './actions';
import type { InboxState } from './inbox';
import { conversations, getPendingInboxHelpers, helpersAdapter, INBOX_PAGE } from './tables';

const getTable = (state: InboxState) => state.conversations;

export function addLoads(builder: ActionReducerMapBuilder<InboxState>) {
  builder
    .addCase(fetchConversations.pending, (state, { meta: { arg } }) => {
      const status = arg.filters?.status ?? 'OPEN';
      if (!arg.keepData) {
        state.listed = [];
        helpersAdapter.setAll(state.helpers, getPendingInboxHelpers(status));
      }
      const page = state.helpers.entities[status]?.page ?? INBOX_PAGE;
      helpersAdapter.setOne(state.helpers, { id: status, isLoading: true, isError: false, page });
    })
    .addCase(fetchConversations.fulfilled, (state, { meta: { arg, requestId }, payload }) => {
      const { status = 'OPEN' } = arg.filters ?? {};
      const { order, gone, page } = payload;
      conversations.answer(state.conversations, requestId, payload.conversations);
      // What has been told since the load began is not gone: the answer is older.
      const left = new Set(gone.filter((id) => !conversations.isNews(state.conversations, requestId, id)));
      const others = current(state.listed).filter((id) => !left.has(id));
      state.listed = [...new Set(arg.page ? [...others, ...order] : [...order, ...others])];
      const changes = { isLoading: false, isError: false, ...(!arg.keepPage && { page }) };
      helpersAdapter.updateOne(state.helpers, { id: status, changes });
    })
    .addCase(fetchConversations.rejected, (state, { meta: { arg, aborted } }) => {
      // Whoever aborts a load has begun another.
      if (aborted) return;
      const changes = { isLoading: false, isError: true };
      helpersAdapter.updateOne(state.helpers, { id: arg.filters?.status ?? 'OPEN', changes });
    })

    .addCase(getConversationDetails.pending, (state, { meta: { arg: id } }) => {
      conversations.suppose(state.conversations, { id, isLoading: true, isError: false });
    })
    .addCase(getConversationDetails.fulfilled, (state, { meta, payload }) => {
      const id = payload.id ?? meta.arg;
      const known = conversations.getTold(state.conversations, id);
      const details = {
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
      conversations.answer(state.conversations, meta.requestId, [details]);
    })
    .addCase(getConversationDetails.rejected, (state, { meta, payload }) => {
      const isLost = payload instanceof NotFoundError || isForbidden(payload);
      if (isLost) conversations.remove(state.conversations, meta.arg);
      else conversations.suppose(state.conversations, { id: meta.arg, isLoading: false, isError: true });
    })
    .addCase(getMessageChannel.fulfilled, (state, { meta, payload }) =>
      conversations.tell(state.conversations, meta.arg.conversationId, { messageChannelConfiguration: payload }),
    );

  conversations.addLoad(builder, fetchConversations, getTable);
  conversations.addLoad(builder, getConversationDetails, getTable);
}
