import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { ReactionEvent, TimelineEvent } from '@/model/teamChat';
import { getThreads, readAllThreadMessages } from './chatActions';
import { addItemChanges, addLoads, applyReactionEvent } from './itemChanges';
import { deleteThreadMessage, getThreadTimeline, readMessage, sendThreadMessage } from './messageActions';
import {
  addItems,
  addLoadedItems,
  createItemAdapter,
  provideTimeline,
  removeItems,
  setAsRead,
  type Timelines,
} from './timelines';

export const threadAdapter = createItemAdapter('oldest first');

const initialState: Timelines = {};

/** What is loaded of the replies to each message, by that message's id. */
export const thread = createSlice({
  name: 'thread',
  initialState,
  reducers: {
    /** Also for changed ones. */
    addNewThreadMessage: (state, { payload: { parentId, item } }: PayloadAction<TimelineEvent>) => {
      if (parentId) addItems(threadAdapter, provideTimeline(state, parentId), [item]);
    },
    updateReaction: (state, { payload }: PayloadAction<ReactionEvent>) => {
      if (payload.parentId) applyReactionEvent(state[payload.parentId], payload);
    },
  },
  extraReducers: (builder) => {
    addLoads(builder, threadAdapter, getThreadTimeline);
    addItemChanges(builder, threadAdapter);

    builder
      .addCase(sendThreadMessage.fulfilled, (state, { payload: reply, meta: { arg } }) => {
        const timeline = state[arg.threadId];
        if (timeline) addItems(threadAdapter, timeline, [reply]);
      })
      .addCase(deleteThreadMessage, (state, { payload: { parentId, itemId } }) => {
        const timeline = parentId ? state[parentId] : undefined;
        if (timeline) removeItems(threadAdapter, timeline, [itemId]);
      })
      .addCase(getThreads.fulfilled, (state, { payload }) => {
        for (const { parentMessage, lastMessages } of payload.items)
          addLoadedItems(threadAdapter, provideTimeline(state, parentMessage.id), lastMessages ?? []);
      })
      .addCase(readMessage.pending, (state, { meta: { arg } }) => {
        const timeline = arg.threadId ? state[arg.threadId] : undefined;
        if (timeline) setAsRead(timeline);
      })
      .addCase(readMessage.rejected, (state, { meta: { arg } }) => {
        const item = arg.threadId ? state[arg.threadId]?.items.entities[arg.id] : undefined;
        if (item) item.isUnread = true;
      })
      .addCase(readAllThreadMessages.fulfilled, (state) => {
        for (const timeline of Object.values(state)) if (timeline) setAsRead(timeline);
      });
  },
});

export const { addNewThreadMessage, updateReaction } = thread.actions;
