import { createEntityAdapter, createSlice, type PayloadAction, type Update } from '@reduxjs/toolkit';
import { begin, end, IDLE } from '@/core/store/loading';
import type { TeamchatUser, V2Chat } from '@/model/teamChat';
import { getUnreadChats, joinGroup, searchForGroups, updateGroupOwner } from './chatActions';
import { FIRST_PAGE } from './records';

export const searchAdapter = createEntityAdapter<V2Chat>();
const { addMany, upsertMany, updateOne, updateMany, removeMany, removeAll } = searchAdapter;

const initialState = { ...IDLE, groups: searchAdapter.getInitialState(), page: FIRST_PAGE, unreadCount: 0 };
export type GroupSearchState = typeof initialState;

/** `userId`: the signed-in user. */
type Joined = { chatId: string; users: { id: string }[]; userId?: string };
type Left = { chatId: string; userIds: string[]; userId?: string };

/** All groups that the user may see, joined or not, and how much is unread in the whole team chat. */
export const search = createSlice({
  name: 'search',
  initialState,
  reducers: {
    incrementUnreadCount: (state, { payload }: PayloadAction<number>) => {
      state.unreadCount += payload;
    },
    updateGroups: (state, { payload }: PayloadAction<Update<V2Chat, string>[]>) => {
      updateMany(state.groups, payload);
    },
    removeGroups: (state, { payload }: PayloadAction<string[]>) => {
      removeMany(state.groups, payload);
    },
    clearGroups: (state) => {
      removeAll(state.groups);
    },
    /** What is held already stays as it is. */
    addGroups: (state, { payload }: PayloadAction<V2Chat[]>) => {
      addMany(state.groups, payload);
    },
    addMembers: (state, { payload: { chatId, users, userId } }: PayloadAction<Joined>) => {
      const group = state.groups.entities[chatId];
      if (!group) return;
      group.membersCount = (group.membersCount ?? 0) + users.length;
      group.isUserInMembers ||= users.some(({ id }) => id === userId);
    },
    removeMembers: (state, { payload: { chatId, userIds, userId } }: PayloadAction<Left>) => {
      const group = state.groups.entities[chatId];
      if (!group) return;
      group.membersCount = (group.membersCount ?? 0) - userIds.length;
      group.isUserInMembers &&= !userIds.some((id) => id === userId);
    },
  },
  extraReducers: (builder) => {
    builder
      .addCase(searchForGroups.pending, (state, { meta }) => {
        begin(state, meta.requestId);
      })
      .addCase(searchForGroups.fulfilled, (state, { payload, meta }) => {
        end(state, meta);
        state.page = payload.page;
        upsertMany(state.groups, payload.items);
      })
      .addCase(searchForGroups.rejected, (state, { meta }) => {
        end(state, meta);
      })
      .addCase(joinGroup.pending, (state, { meta: { arg } }) => {
        const group = state.groups.entities[arg.id];
        if (group) Object.assign(group, { isUserInMembers: true, membersCount: (group.membersCount ?? 0) + 1 });
      })
      .addCase(joinGroup.rejected, (state, { meta: { arg } }) => {
        const group = state.groups.entities[arg.id];
        if (group) Object.assign(group, { isUserInMembers: false, membersCount: (group.membersCount ?? 1) - 1 });
      })
      .addCase(updateGroupOwner.pending, (state, { meta: { arg } }) => {
        const owner = { ...arg.owner, isDeleted: false } as TeamchatUser;
        updateOne(state.groups, { id: arg.id, changes: { owner } });
      })
      .addCase(updateGroupOwner.fulfilled, (state, { payload, meta: { arg } }) => {
        updateOne(state.groups, { id: arg.id, changes: payload });
      })
      .addCase(updateGroupOwner.rejected, (state, { meta: { arg } }) => {
        updateOne(state.groups, { id: arg.id, changes: { owner: arg.fallback.owner } });
      })
      .addCase(getUnreadChats.fulfilled, (state, { payload }) => {
        state.unreadCount = payload.count;
      });
  },
});

export const { incrementUnreadCount, updateGroups, removeGroups, clearGroups, addGroups, addMembers, removeMembers } =
  search.actions;
