/*
 * Keeps the groups with their members, and the loading state of their list. Complete lists come
 * from the overview and from `getGroups`; `getChat` and `getGroupMembers` refresh a single group
 * or only its members. Live events and the user's own changes pass through `groupRecords`, which
 * relates them to running requests. Changes of members are expressed as people who joined or left,
 * not as a new list, so that several of them can be combined in any order with a list that has
 * changed meanwhile.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { isLost } from '@/core/api/errors';
import { answerAll } from '@/core/store/lists';
import { begin, end, IDLE } from '@/core/store/loading';
import { createRecords } from '@/core/store/records';
import type { GroupMemberRef, TeamchatUser, V2Chat } from '@/model/teamChat';
import { isGroupChat } from '../logic/chatTypes';
import {
  archiveChat,
  deleteChat,
  type GroupPerson,
  getChat,
  getGroupMembers,
  getGroups,
  getOverviewChats,
  joinGroup,
  removeMembersFromGroup,
  updateGroup,
  updateGroupMembers,
  updateGroupOwner,
  updateNotificationPreferences,
} from './chatActions';

export const groupRecords = createRecords<V2Chat>({ comesWhole: true });

const initialState = { ...IDLE, groups: groupRecords.getInitialState() };
type GroupsState = typeof initialState;

type Members = readonly GroupMemberRef[];
/**
 * Reduces a person to the three fields that a group stores. Without `isDeleted` the person counts
 * as existing.
 */
const toMemberRef = ({ id, globalId, isDeleted = false }: GroupPerson): GroupMemberRef => ({ id, globalId, isDeleted });

/**
 * Adds only people who are not members yet, so hearing of the same person twice is harmless.
 * Members a, b and people b, c give a, b, c, and the entry of b stays the old one.
 */
const withMembers = (members: Members = [], people: readonly GroupPerson[]): GroupMemberRef[] => [
  ...members,
  ...people.filter(({ id }) => !members.some((one) => one.id === id)).map(toMemberRef),
];
/**
 * Ids that are not in the list are ignored, and a group without loaded members gives an empty
 * list.
 */
const withoutMembers = (members: Members = [], ids: readonly string[]) => members.filter(({ id }) => !ids.includes(id));

/**
 * Defined as a function of the current members, so that it adds to whatever list the group has at
 * that moment and does not replace it.
 */
const hearJoined = groupRecords.defineNews('joined', ({ members }, people: readonly GroupPerson[]) => ({
  members: withMembers(members, people),
}));
const hearLeft = groupRecords.defineNews('left', ({ members }, ids: readonly string[]) => ({
  members: withoutMembers(members, ids),
}));

/** The groups of the signed-in user. */
export const groups = createSlice({
  name: 'groups',
  initialState,
  reducers: {
    addGroups: (state, { payload }: PayloadAction<V2Chat[]>) => {
      for (const group of payload) groupRecords.add(state.groups, group);
    },
    removeGroups: (state, { payload }: PayloadAction<string[]>) => {
      for (const id of payload) groupRecords.remove(state.groups, id);
    },
    addGroupMembers: (state, { payload }: PayloadAction<{ chatId: string; users: GroupMemberRef[] }>) => {
      // The event names only the people who joined. The rest of the list is left as it is.
      hearJoined(state.groups, payload.chatId, payload.users);
    },
    removeGroupMembers: (state, { payload }: PayloadAction<{ chatId: string; userIds: string[] }>) => {
      hearLeft(state.groups, payload.chatId, payload.userIds);
    },
  },
  extraReducers: (builder) => {
    builder
      .addCase(getOverviewChats.pending, (state, { meta }) => {
        // A silent load leaves the list as it is on screen, without a sign of loading.
        if (!meta.arg?.silent) begin(state, meta.requestId);
      })
      .addCase(getOverviewChats.fulfilled, (state, { payload, meta }) => {
        end(state, meta);
        // `end` does not do that after a silent load.
        state.isError = false;
        answerAll(groupRecords, state.groups, meta.requestId, payload.groups);
      })
      .addCase(getOverviewChats.rejected, (state, { meta }) => {
        end(state, meta);
      })
      .addCase(getGroups.pending, (state, { meta }) => {
        // Unlike the overview, this load has no silent form here, so it always shows.
        begin(state, meta.requestId);
      })
      .addCase(getGroups.fulfilled, (state, { payload, meta }) => {
        end(state, meta);
        // `answerAll` receives the request's id along with the list, so that the answer can be
        // weighed against changes made since the request began.
        answerAll(groupRecords, state.groups, meta.requestId, payload);
      })
      .addCase(getGroups.rejected, (state, { meta }) => {
        end(state, meta);
      })
      .addCase(getChat.fulfilled, (state, { payload, meta }) => {
        // The answer can also be a direct chat, which belongs to the other slice, or be empty.
        if (payload && isGroupChat(payload)) groupRecords.answer(state.groups, meta.requestId, [payload]);
      })
      .addCase(getChat.rejected, (state, { payload, meta }) => {
        // Removed only if the group is gone or closed to the user. After any other failure the
        // known data stays.
        if (isLost(payload)) groupRecords.remove(state.groups, meta.arg);
      })
      .addCase(getGroupMembers.fulfilled, (state, { payload: members, meta: { arg, requestId } }) => {
        // This answer knows nothing but the members, so the other fields of the group are not
        // touched.
        groupRecords.answerFields(state.groups, requestId, arg.id, { members });
      })
      .addCase(joinGroup.fulfilled, (state, { meta: { arg } }) => {
        // A group that is already in the table may have its members and unread count. Adding the
        // search result would replace them with an empty list and 0.
        if (!arg.fallback || arg.id in state.groups.entities) return;
        // A group found by the search has no members, and has fields that a chat does not need.
        const { isUserInMembers: _, membersCount: __, ...found } = arg.fallback;
        groupRecords.add(state.groups, { ...found, members: [], unreadMessageCount: 0 });
      });

    const getTable = (state: GroupsState) => state.groups;
    const getIds = ({ id }: { id: string }) => [id];
    groupRecords.addLoad(builder, getOverviewChats, getTable);
    groupRecords.addLoad(builder, getGroups, getTable);
    groupRecords.addLoad(builder, getChat, getTable);
    groupRecords.addLoad(builder, getGroupMembers, getTable);

    // An archived group leaves this list, whereas an archived direct chat stays in its own with a
    // new status.
    groupRecords.addChange(builder, archiveChat, getTable, { getIds, apply: () => null });
    groupRecords.addChange(builder, deleteChat, getTable, { getIds, apply: () => null });
    // The fields that the user has edited are used as they are, as a partial change of the group.
    groupRecords.addChange(builder, updateGroup, getTable, { getIds, apply: (_, { data }) => data });
    groupRecords.addChange(builder, updateNotificationPreferences, getTable, { getIds, apply: (_, { data }) => data });
    groupRecords.addChange(builder, updateGroupOwner, getTable, {
      getIds,
      // The new owner was chosen from the team, whose members have all these fields once they are loaded.
      apply: (_, { owner }) => ({ owner: { ...owner, isDeleted: false } as TeamchatUser }),
    });
    groupRecords.addChange(builder, joinGroup, getTable, {
      getIds,
      // The live event of joining may have added the user already. `withMembers` then leaves the
      // list unchanged.
      apply: ({ members }, { member: { id = '', globalId = '' } }) => ({
        members: withMembers(members, [{ id, globalId }]),
      }),
    });
    // If the user leaves a group it is removed from the list at once.
    groupRecords.addChange(builder, removeMembersFromGroup, getTable, {
      getIds,
      // `null` removes the whole group, since the user can no longer see it. Otherwise only the
      // chosen people leave.
      apply: ({ members }, { data, isUserRemoved }) =>
        isUserRemoved ? null : { members: withoutMembers(members, data.userIds) },
    });
    groupRecords.addChange(builder, updateGroupMembers, getTable, {
      getIds,
      // `fallback` is the group as the user saw it, `members` the user's choice, and `group` the
      // present state. Example: the user saw a, b, c and chose a, c, d, while a colleague removed
      // c. The present members are a, b; `removed` is b, and only d is new. The result is a, d,
      // and c does not come back.
      apply: (group, { members, fallback, isUserRemoved }) => {
        if (isUserRemoved) return null;
        // Only what the user has changed: a colleague may have removed somebody else meanwhile.
        const removed = withoutMembers(
          fallback.members,
          members.map(({ id }) => id),
        ).map(({ id }) => id);
        // Compared with what the user saw, not with the present members. Otherwise somebody
        // removed by a colleague would look new and be added again.
        const isNew = ({ id }: GroupPerson) => !fallback.members.some((one) => one.id === id);
        return { members: withMembers(withoutMembers(group.members, removed), members.filter(isNew)) };
      },
    });
  },
});

export const { addGroups, removeGroups, addGroupMembers, removeGroupMembers } = groups.actions;
