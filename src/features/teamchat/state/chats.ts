import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { ReactionEvent, TimelineDeleteEvent, TimelineEvent } from '@/model/teamChat';
import { getThreads } from './chatActions';
import { countReply, uncountReplies } from './countReply';
import { addItemChanges, addLoads, applyReactionEvent, deleteItems } from './itemChanges';
import {
  deleteMessage,
  deleteThreadMessage,
  getChatTimeline,
  readMessage,
  sendTeamchatMessage,
  sendThreadMessage,
  shareConversation,
  shareMessage,
} from './messageActions';
import {
  addItems,
  addLoadedItems,
  beginChange,
  type ChangePhase,
  createItemAdapter,
  endChange,
  provideTimeline,
  removeItems,
  setAsRead,
  stepOfChange,
  type Timelines,
} from './timelines';

export const chatAdapter = createItemAdapter('newest first');

const initialState: Timelines = {};

/** Reading a chat says nothing of these. */
const KEPT_UNREAD = ['MEMBERS_CHANGED', 'DELETED_THREAD_PARENT'] as const;

/** Begins or ends the change of the message whose replies are deleted. Answers nothing for other deletions. */
const stepOfParent = (phase: ChangePhase, state: Timelines, { chatId, id }: { chatId?: string; id: string }) =>
  chatId ? stepOfChange(phase, state, chatId, id) : undefined;

/** What is loaded of each chat's timeline. Replies are kept by their thread. */
export const chats = createSlice({
  name: 'chat',
  initialState,
  reducers: {
    /** Also for changed ones. */
    addNewMessage: (state, { payload: { item, parentId } }: PayloadAction<TimelineEvent>) => {
      if (!parentId) addItems(chatAdapter, provideTimeline(state, item.chatId), [item]);
    },
    deleteChatMessage: (state, { payload: { chatId, itemId, parentId } }: PayloadAction<TimelineDeleteEvent>) => {
      const timeline = state[chatId];
      if (timeline && !parentId) deleteItems(chatAdapter, timeline, [itemId]);
    },
    /** A reply has come: its parent shows how many there are. */
    updateReplies: (state, { payload }: PayloadAction<TimelineEvent & { isSelf?: boolean }>) => {
      const { item: reply, parentId, isSelf } = payload;
      if (parentId)
        countReply(state[reply.chatId], { parentId, reply, author: reply.createdByUser, isUnread: !isSelf });
    },
    updateReaction: (state, { payload }: PayloadAction<ReactionEvent>) => {
      if (!payload.parentId) applyReactionEvent(state[payload.chatId], payload);
    },
  },
  extraReducers: (builder) => {
    addLoads(builder, chatAdapter, getChatTimeline);
    addItemChanges(builder, chatAdapter);

    builder.addCase(getThreads.fulfilled, (state, { payload }) => {
      for (const { parentMessage } of payload.items)
        addLoadedItems(chatAdapter, provideTimeline(state, parentMessage.chatId), [parentMessage]);
    });
    // A chat that was never loaded gets the message with its first load.
    for (const { fulfilled } of [sendTeamchatMessage, shareMessage, shareConversation])
      builder.addCase(fulfilled, (state, { payload, meta }) => {
        const timeline = state[meta.arg.chatId];
        if (timeline && payload) addItems(chatAdapter, timeline, [payload]);
      });
    builder.addCase(deleteThreadMessage, (state, { payload: { chatId, parentId, itemId } }) => {
      if (parentId) uncountReplies(state[chatId], parentId, [itemId]);
    });
    builder.addCase(sendThreadMessage.fulfilled, (state, { payload: reply, meta: { arg } }) => {
      const { chatId, threadId: parentId } = arg;
      countReply(state[chatId], { parentId, reply, author: reply.createdByUser, isUnread: false });
    });

    builder
      .addCase(readMessage.pending, (state, { meta: { arg } }) => {
        const timeline = state[arg.chatId];
        if (!timeline) return;
        const parent = arg.variant === 'thread' && arg.threadId ? timeline.items.entities[arg.threadId] : undefined;
        if (parent?.replies) {
          parent.replies.unread = 0;
          parent.isUnread = false;
        }
        setAsRead(timeline, KEPT_UNREAD);
      })
      .addCase(readMessage.rejected, (state, { meta: { arg } }) => {
        const item = state[arg.chatId]?.items.entities[arg.id];
        if (item) item.isUnread = true;
      });

    // A deleted reply also changes its parent, which stands here. Matchers, for the cases are taken.
    builder
      .addMatcher(deleteMessage.pending.match, (state, { meta: { arg } }) => {
        stepOfParent(beginChange, state, arg);
        const bare = arg.chatId ? uncountReplies(state[arg.chatId], arg.id, arg.ids) : undefined;
        // Without replies nothing is left of a deleted message.
        if (bare?.type === 'DELETED_THREAD_PARENT') bare.type = 'DELETED';
      })
      .addMatcher(deleteMessage.fulfilled.match, (state, { meta: { arg } }) => {
        const parent = stepOfParent(endChange, state, arg);
        const timeline = arg.chatId ? state[arg.chatId] : undefined;
        if (timeline && parent?.type === 'DELETED') removeItems(chatAdapter, timeline, [arg.id]);
      })
      .addMatcher(deleteMessage.rejected.match, (state, { meta: { arg } }) => {
        const parent = stepOfParent(endChange, state, arg);
        if (!parent || !arg.fallback) return;
        Object.assign(parent, { type: arg.fallback.type, replies: arg.fallback.replies });
        const counted = state[parent.chatId]?.counted[arg.id];
        if (counted) counted.removed = counted.removed.filter((id) => !arg.ids.includes(id));
      });
  },
});

export const { addNewMessage, deleteChatMessage, updateReplies, updateReaction } = chats.actions;
