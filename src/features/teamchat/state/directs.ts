import { createEntityAdapter, createSlice, isAnyOf, type PayloadAction, type Update } from '@reduxjs/toolkit';
import { begin, end, IDLE } from '@/core/store/loading';
import type { V2Chat } from '@/model/teamChat';
import {
  archiveChat,
  createDirect,
  deleteChat,
  getChat,
  getDirects,
  getOverviewChats,
  getUnreadChats,
} from './chatActions';
import { readMessage } from './messageActions';
import { FIRST_PAGE, isDirectChat } from './records';
import { setUnreadCounts } from './setUnreadCounts';

export const directsAdapter = createEntityAdapter<V2Chat>();
const { upsertOne, upsertMany, updateOne, updateMany, removeOne, removeMany, removeAll } = directsAdapter;

const initialState = { ...IDLE, directs: directsAdapter.getInitialState(), page: FIRST_PAGE };
export type DirectsState = typeof initialState;

/** The direct chats of the signed-in user. */
export const directs = createSlice({
  name: 'directs',
  initialState,
  reducers: {
    updateDirects: (state, { payload }: PayloadAction<Update<V2Chat, string>[]>) => {
      updateMany(state.directs, payload);
    },
    removeDirects: (state, { payload }: PayloadAction<string[]>) => {
      removeMany(state.directs, payload);
    },
    clearDirects: (state) => {
      removeAll(state.directs);
    },
  },
  extraReducers: (builder) => {
    builder
      .addCase(getOverviewChats.fulfilled, (state, { payload, meta }) => {
        end(state, meta);
        state.isError = false;
        state.page = payload.directs.page;
        upsertMany(state.directs, payload.directs.items);
      })
      .addCase(getDirects.fulfilled, (state, { payload, meta }) => {
        end(state, meta);
        state.isError = false;
        state.page = payload.page;
        upsertMany(state.directs, payload.items);
      })
      .addCase(getChat.fulfilled, (state, { payload }) => {
        if (payload && isDirectChat(payload)) upsertOne(state.directs, payload);
      })
      .addCase(createDirect.fulfilled, (state, { payload }) => {
        upsertOne(state.directs, payload);
      })
      .addCase(getUnreadChats.fulfilled, (state, { payload }) => {
        setUnreadCounts(state.directs.entities, payload.directs);
      })
      .addCase(readMessage.fulfilled, (state, { meta: { arg } }) => {
        if (arg.variant === 'chat') updateOne(state.directs, { id: arg.chatId, changes: { unreadMessageCount: 0 } });
      })
      .addMatcher(isAnyOf(getOverviewChats.pending, getDirects.pending), (state, { meta }) => {
        if (!meta.arg?.silent) begin(state, meta.requestId);
      })
      .addMatcher(isAnyOf(getOverviewChats.rejected, getDirects.rejected), (state, { meta }) => {
        end(state, meta);
      })
      .addMatcher(isAnyOf(archiveChat.pending, deleteChat.pending), (state, { meta: { arg } }) => {
        if (isDirectChat(arg.fallback)) removeOne(state.directs, arg.id);
      })
      .addMatcher(isAnyOf(archiveChat.rejected, deleteChat.rejected), (state, { meta: { arg } }) => {
        if (isDirectChat(arg.fallback)) upsertOne(state.directs, arg.fallback);
      });
  },
});

export const { updateDirects, removeDirects, clearDirects } = directs.actions;
