import { createEntityAdapter, createSlice, isAnyOf, type PayloadAction, type Update } from '@reduxjs/toolkit';
import { isEqual } from '@/core/helpers/isEqual';
import { begin, end, IDLE } from '@/core/store/loading';
import type { GroupMemberRef, TeamchatUser, V2Chat } from '@/model/teamChat';
import {
  archiveChat,
  deleteChat,
  getChat,
  getGroupMembers,
  getGroups,
  getOverviewChats,
  getUnreadChats,
  joinGroup,
  removeMembersFromGroup,
  updateGroup,
  updateGroupMembers,
  updateGroupOwner,
  updateNotificationPreferences,
} from './chatActions';
import { readMessage } from './messageActions';
import { FIRST_PAGE, isGroupChat } from './records';
import { setUnreadCounts } from './setUnreadCounts';

export const groupsAdapter = createEntityAdapter<V2Chat>();
const { upsertOne, upsertMany, updateOne, updateMany, removeOne, removeMany, removeAll, setAll } = groupsAdapter;

const initialState = { ...IDLE, groups: groupsAdapter.getInitialState(), page: FIRST_PAGE };
export type GroupsState = typeof initialState;

type Group = GroupsState['groups']['entities'][string];
type MembersChange = { id: string; fallback: V2Chat; isUserRemoved?: boolean };

type Person = Pick<GroupMemberRef, 'id' | 'globalId'> & Partial<GroupMemberRef>;
const toMemberRef = ({ id, globalId, isDeleted = false }: Person): GroupMemberRef => ({ id, globalId, isDeleted });

/** Whoever leaves a group loses it from the list at once. */
function changeMembers({ groups }: GroupsState, { id, isUserRemoved }: MembersChange, change: (group: Group) => void) {
  const group = groups.entities[id];
  if (isUserRemoved) removeOne(groups, id);
  else if (group) change(group);
}

function restoreMembers({ groups }: GroupsState, { id, isUserRemoved, fallback }: MembersChange) {
  if (isUserRemoved) upsertOne(groups, fallback);
  else updateOne(groups, { id, changes: { members: fallback.members } });
}

/** The groups of the signed-in user. */
export const groups = createSlice({
  name: 'groups',
  initialState,
  reducers: {
    addGroups: (state, { payload }: PayloadAction<V2Chat[]>) => {
      upsertMany(state.groups, payload);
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
    addGroupMembers: (state, { payload }: PayloadAction<{ chatId: string; users: GroupMemberRef[] }>) => {
      const group = state.groups.entities[payload.chatId];
      if (!group) return;
      const known = new Set(group.members?.map(({ id }) => id));
      group.members = [...(group.members ?? []), ...payload.users.filter(({ id }) => !known.has(id))];
    },
    removeGroupMembers: (state, { payload }: PayloadAction<{ chatId: string; userIds: string[] }>) => {
      const group = state.groups.entities[payload.chatId];
      if (group) group.members = group.members?.filter(({ id }) => !payload.userIds.includes(id));
    },
  },
  extraReducers: (builder) => {
    builder
      .addCase(getOverviewChats.pending, (state, { meta }) => {
        if (!meta.arg?.silent) begin(state, meta.requestId);
      })
      .addCase(getOverviewChats.fulfilled, (state, { payload, meta }) => {
        end(state, meta);
        state.isError = false;
        state.page = payload.groups.page;
        upsertMany(state.groups, payload.groups.items);
      })
      .addCase(getOverviewChats.rejected, (state, { meta }) => {
        end(state, meta);
      })
      .addCase(getGroups.pending, (state, { meta }) => {
        begin(state, meta.requestId);
      })
      .addCase(getGroups.fulfilled, (state, { payload, meta }) => {
        end(state, meta);
        state.page = payload.page;
        setAll(state.groups, payload.items);
      })
      .addCase(getGroups.rejected, (state, { meta }) => {
        end(state, meta);
      })
      .addCase(getChat.fulfilled, (state, { payload }) => {
        if (payload && isGroupChat(payload)) upsertOne(state.groups, payload);
      })
      .addCase(getUnreadChats.fulfilled, (state, { payload }) => {
        setUnreadCounts(state.groups.entities, payload.groups);
      })
      .addCase(readMessage.fulfilled, (state, { meta: { arg } }) => {
        if (arg.variant === 'chat') updateOne(state.groups, { id: arg.chatId, changes: { unreadMessageCount: 0 } });
      })

      .addCase(updateGroup.pending, (state, { meta: { arg } }) => {
        updateOne(state.groups, { id: arg.id, changes: arg.data });
      })
      .addCase(updateGroup.fulfilled, (state, { payload }) => {
        updateOne(state.groups, { id: payload.id, changes: payload });
      })
      .addCase(updateGroup.rejected, (state, { meta: { arg } }) => {
        updateOne(state.groups, { id: arg.fallback.id, changes: arg.fallback });
      })
      .addCase(updateGroupOwner.pending, (state, { meta: { arg } }) => {
        updateOne(state.groups, { id: arg.id, changes: { owner: { ...arg.owner, isDeleted: false } as TeamchatUser } });
      })
      .addCase(updateGroupOwner.fulfilled, (state, { payload, meta: { arg } }) => {
        updateOne(state.groups, { id: arg.id, changes: payload });
      })
      .addCase(updateGroupOwner.rejected, (state, { meta: { arg } }) => {
        updateOne(state.groups, { id: arg.id, changes: { owner: arg.fallback.owner } });
      })
      .addCase(updateNotificationPreferences.pending, (state, { meta: { arg } }) => {
        updateOne(state.groups, { id: arg.id, changes: arg.data });
      })
      .addCase(updateNotificationPreferences.fulfilled, (state, { payload, meta: { arg } }) => {
        updateOne(state.groups, { id: arg.id, changes: payload });
      })
      .addCase(updateNotificationPreferences.rejected, (state, { meta: { arg } }) => {
        const { notificationStatus } = arg.fallback;
        if (notificationStatus) updateOne(state.groups, { id: arg.id, changes: { notificationStatus } });
      })

      .addCase(getGroupMembers.fulfilled, (state, { payload, meta: { arg } }) => {
        const group = state.groups.entities[arg.id];
        if (group && Array.isArray(payload) && !isEqual(group.members, payload)) group.members = payload;
      })
      .addCase(updateGroupMembers.pending, (state, { meta: { arg } }) =>
        changeMembers(state, arg, (group) => {
          group.members = arg.members.map(toMemberRef);
        }),
      )
      .addCase(updateGroupMembers.rejected, (state, { meta: { arg } }) => restoreMembers(state, arg))
      .addCase(removeMembersFromGroup.pending, (state, { meta: { arg } }) =>
        changeMembers(state, arg, (group) => {
          group.members = group.members?.filter(({ id }) => !arg.data.userIds.includes(id));
        }),
      )
      .addCase(removeMembersFromGroup.rejected, (state, { meta: { arg } }) => restoreMembers(state, arg))
      .addCase(joinGroup.pending, (state, { meta: { arg } }) => {
        const { id = '', globalId = '' } = arg.member;
        const member = { id, globalId, isDeleted: false };
        const group = state.groups.entities[arg.id];
        if (group) group.members = [...(group.members ?? []), member];
        else
          upsertOne(state.groups, {
            ...arg.fallback,
            id: arg.id,
            type: 'GROUP',
            members: [member],
            visibilityStatus: 'PUBLIC',
            unreadMessageCount: 0,
            isDeleted: false,
            isArchived: false,
          });
      })
      .addCase(joinGroup.rejected, (state, { meta: { arg } }) => {
        removeOne(state.groups, arg.id);
      })

      .addMatcher(isAnyOf(archiveChat.pending, deleteChat.pending), (state, { meta: { arg } }) => {
        if (isGroupChat(arg.fallback)) removeOne(state.groups, arg.id);
      })
      .addMatcher(isAnyOf(archiveChat.rejected, deleteChat.rejected), (state, { meta: { arg } }) => {
        if (isGroupChat(arg.fallback)) upsertOne(state.groups, arg.fallback);
      });
  },
});

export const { addGroups, updateGroups, removeGroups, clearGroups, addGroupMembers, removeGroupMembers } =
  groups.actions;
