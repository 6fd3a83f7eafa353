import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { logout, reset, resetsOn, signIn } from '@/core/store/lifecycle';
import { root } from '@/core/store/store';
import type { ActivityLogEntry, TimelineObject } from '@/model/timeline';
import { getTimeline, sendWhatsAppTemplate } from './actions';
import { addEntryChanges } from './entryChanges';
import { applyAnswer, beginLoad, endLoad, outdateReloadsBefore } from './loads';
import { sendMessage } from './sendMessage';
import {
  addEntries,
  type ChatState,
  chatAdapter,
  clearTimeline,
  provideTimeline,
  removeEntries,
  updateEntry,
} from './timelines';

const initialState: ChatState = {};

export const chat = createSlice({
  name: 'chat',
  initialState,
  reducers: {
    /** `id`: the conversation. */
    addEntityToChat: (state, { payload }: PayloadAction<{ id: string; update: TimelineObject[] }>) => {
      addEntries(provideTimeline(state, payload.id), payload.update);
    },
    /** `update`: keys of entries. */
    removeEntityFromChat: (state, { payload }: PayloadAction<{ id: string; update: string[] }>) => {
      removeEntries(provideTimeline(state, payload.id), payload.update);
    },
    clearChat: (state, { payload: conversationId }: PayloadAction<string>) => {
      const timeline = state[conversationId];
      if (timeline) clearTimeline(timeline);
    },
    addSnoozeStatusActivityLogEntityToChat: (
      state,
      { payload }: PayloadAction<{ conversationId: string; activityLog: ActivityLogEntry }>,
    ) => {
      const { conversationId, activityLog } = payload;
      // A timeline that was never loaded gets the entry with its first load.
      const isKnown = state[conversationId] !== undefined;
      const timeline = provideTimeline(state, conversationId);
      if (!isKnown) return;
      const doubled = chatAdapter
        .getSelectors()
        .selectAll(timeline.chat)
        .filter((one) => one.timelineType === activityLog.timelineType && one.timestamp === activityLog.timestamp);
      removeEntries(timeline, doubled.map(chatAdapter.selectId));
      addEntries(timeline, [activityLog]);
    },
  },
  extraReducers: (builder) => {
    resetsOn(builder, initialState, signIn.pending, logout.pending, reset.fulfilled);

    builder
      .addCase(getTimeline.pending, (state, { meta: { arg, requestId } }) => {
        beginLoad(provideTimeline(state, arg.id), requestId, arg);
      })
      .addCase(getTimeline.fulfilled, (state, { payload, meta: { arg, requestId } }) => {
        const timeline = provideTimeline(state, arg.id);
        if (arg.keepPage) outdateReloadsBefore(timeline, requestId);
        if (!endLoad(timeline, requestId)) return;
        timeline.isError = false;
        applyAnswer(timeline, requestId, payload, arg);
      })
      .addCase(getTimeline.rejected, (state, { meta: { arg, requestId, aborted } }) => {
        const timeline = provideTimeline(state, arg.id);
        if (endLoad(timeline, requestId)) timeline.isError = !aborted;
      });

    builder
      .addCase(sendMessage.pending, (state, { meta: { arg } }) => {
        addEntries(provideTimeline(state, arg.conversationId), arg.messages ?? []);
      })
      .addCase(sendMessage.fulfilled, (state, { payload, meta: { arg } }) => {
        const { objects = [], conversation } = payload;
        const timeline = provideTimeline(state, arg.conversationId);
        addEntries(timeline, objects);
        removeEntries(timeline, (arg.messages ?? []).map(chatAdapter.selectId));
        // A conversation that began with this message goes on under the id that the platform has given it.
        if (conversation?.id && conversation.id !== arg.conversationId)
          addEntries(provideTimeline(state, conversation.id), objects);
      })
      .addCase(sendMessage.rejected, (state, { meta: { arg } }) => {
        removeEntries(provideTimeline(state, arg.conversationId), (arg.messages ?? []).map(chatAdapter.selectId));
      })
      .addCase(sendWhatsAppTemplate.pending, (state, { meta: { arg } }) => {
        addEntries(provideTimeline(state, arg.conversationId), [arg.message]);
      })
      .addCase(sendWhatsAppTemplate.fulfilled, (state, { payload, meta: { arg } }) => {
        const { objects = [], conversation } = payload;
        const [sent] = objects;
        if (sent) updateEntry(provideTimeline(state, arg.conversationId), arg.message.id, sent);
        if (conversation?.id && conversation.id !== arg.conversationId)
          addEntries(provideTimeline(state, conversation.id), objects);
      })
      .addCase(sendWhatsAppTemplate.rejected, (state, { meta: { arg } }) => {
        removeEntries(provideTimeline(state, arg.conversationId), [arg.message.id]);
      });

    addEntryChanges(builder);
  },
});

export const { addEntityToChat, removeEntityFromChat, clearChat, addSnoozeStatusActivityLogEntityToChat } =
  chat.actions;

chat.injectInto(root);

declare module '@/core/store/store' {
  interface FeatureSlices {
    chat: ChatState;
  }
}
