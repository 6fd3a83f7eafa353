/*
 * Keeps a timeline of messages for each chat id and brings live events, answers and the user's own
 * changes together in it. The reducers take the live events, and the extra reducers take the
 * answers. Replies are not stored here; they only change the count on the first message of their
 * thread. The registrations at the end let `timelines` follow each request by its id, so that an
 * answer does not overwrite what has changed since the request began.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { ReactionEvent, TeamchatTimelineItem, TimelineDeleteEvent, TimelineEvent } from '@/model/teamChat';
import { getThreads } from './chatActions';
import { addItemChanges } from './itemChanges';
import {
  deleteThreadMessage,
  getChatTimeline,
  sendTeamchatMessage,
  sendThreadMessage,
  shareConversation,
  shareMessage,
} from './messageActions';
import { addReply, changeReaction, removeItem, removeReply, type TeamchatTimelines, timelines } from './timelines';

const initialState: TeamchatTimelines = {};

/** The loaded messages of each chat. Replies are in the slice `thread`. */
export const chats = createSlice({
  name: 'chat',
  initialState,
  reducers: {
    /** Adds a new message or updates a changed one. */
    addNewMessage: (state, { payload: { item, parentId } }: PayloadAction<TimelineEvent>) => {
      // `provide` gives a timeline even for a chat that has none yet. The reducers below use
      // `state[chatId]` instead, because without loaded messages they have nothing to change.
      if (!parentId) timelines.add(timelines.provide(state, item.chatId).items, item);
    },
    deleteChatMessage: (state, { payload: { chatId, itemId, parentId } }: PayloadAction<TimelineDeleteEvent>) => {
      const timeline = state[chatId];
      if (timeline && !parentId) removeItem(timeline.items, itemId, undefined);
    },
    /** Counts a new reply: the first message of a thread shows the number of its replies. */
    updateReplies: (state, { payload }: PayloadAction<TimelineEvent>) => {
      const { item, parentId } = payload;
      const timeline = state[item.chatId];
      if (timeline && parentId) addReply(timeline.items, parentId, item);
    },
    updateReaction: (state, { payload }: PayloadAction<ReactionEvent>) => {
      const timeline = state[payload.chatId];
      if (timeline && !payload.parentId) changeReaction(timeline.items, payload.timelineItemId, payload);
    },
  },
  extraReducers: (builder) => {
    builder.addCase(getThreads.fulfilled, (state, { payload, meta }) => {
      // The threads can belong to different chats, so each first message goes to its own chat. It
      // may be older than the loaded pages there.
      for (const { parentMessage } of payload.items)
        timelines.answer(timelines.provide(state, parentMessage.chatId).items, meta.requestId, [parentMessage]);
    });
    builder.addCase(deleteThreadMessage, (state, { payload: { chatId, parentId, itemId } }) => {
      const timeline = state[chatId];
      if (timeline && parentId) removeReply(timeline, parentId, itemId);
    });
    builder.addCase(sendThreadMessage.fulfilled, (state, { payload, meta: { arg, requestId } }) => {
      const items = state[arg.chatId]?.items;
      // Its live event can arrive before this answer, and the user can delete the reply in between.
      if (items && !timelines.isNews(items, requestId, payload.id)) addReply(items, arg.threadId, payload);
    });

    addItemChanges(builder, 'chat');
    timelines.addPages(builder, getChatTimeline, (state, { id }) => timelines.provide(state, id));
    // The answer can concern more than one chat, so this request is followed in the tables of all
    // of them.
    timelines.addLoad(builder, getThreads, timelines.getTables);
    const getTable = (state: TeamchatTimelines, { chatId }: { chatId: string }) =>
      timelines.provide(state, chatId).items;
    // Followed like a load, because the reply itself is not a row here. `isNews` above depends on
    // this to know what happened since sending.
    timelines.addLoad(builder, sendThreadMessage, getTable);
    // Each of the three requests below answers with a single message, but a creation expects a
    // list.
    const getRows = (message: TeamchatTimelineItem) => [message];
    timelines.addCreation(builder, sendTeamchatMessage, getTable, getRows);
    timelines.addCreation(builder, shareMessage, getTable, getRows);
    timelines.addCreation(builder, shareConversation, getTable, getRows);
  },
});

export const { addNewMessage, deleteChatMessage, updateReplies, updateReaction } = chats.actions;
