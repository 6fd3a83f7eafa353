/*
 * Keeps the groups that a search finds, next to the loading state of that search.
 * `searchForGroups` drives both: `begin` and `end` track the request, while `foundGroups` takes in
 * the answer. The reducers then keep the stored groups up to date from events, and the user's own
 * `joinGroup` and `updateGroupOwner` are registered as changes to the same table.
 */
import { createSlice, type PayloadAction, type Update } from '@reduxjs/toolkit';
import { answerAll } from '@/core/store/lists';
import { begin, end, IDLE } from '@/core/store/loading';
import { createRecords } from '@/core/store/records';
import type { TeamchatUser, V2Chat } from '@/model/teamChat';
import { joinGroup, searchForGroups, updateGroupOwner } from './chatActions';

export const foundGroups = createRecords<V2Chat>({ comesWhole: true });

const initialState = { ...IDLE, groups: foundGroups.getInitialState() };
type GroupSearchState = typeof initialState;

/**
 * `userId` is that of the signed-in user. A group that they join or leave may not be loaded. Then nothing else shows that
 * an event has arrived twice, so these reducers count the user only once.
 */
type Joined = { chatId: string; users: { id: string }[]; userId?: string };
type Left = { chatId: string; userIds: string[]; userId?: string };

/**
 * Counts from the stored `isUserInMembers`, before it is overwritten. With 5 members and the user
 * plus one other joining, the result is 7, or 6 if the user was already in. Other people have no
 * such check, so the same event told twice counts them twice. Without `userId` everybody is
 * counted and the flag stays as it is.
 */
const hearJoined = foundGroups.defineNews(
  'joined',
  ({ membersCount = 0, isUserInMembers = false }, { users, userId }: Joined) => ({
    membersCount: membersCount + users.filter(({ id }) => id !== userId || !isUserInMembers).length,
    isUserInMembers: isUserInMembers || users.some(({ id }) => id === userId),
  }),
);
/**
 * The mirror image of `hearJoined`: the user is subtracted only while marked as a member.
 * `Math.max` matters when the stored count is missing or too low: 0 members and one leaver give 0,
 * not -1.
 */
const hearLeft = foundGroups.defineNews(
  'left',
  ({ membersCount = 0, isUserInMembers = false }, { userIds, userId }: Left) => ({
    membersCount: Math.max(0, membersCount - userIds.filter((id) => id !== userId || isUserInMembers).length),
    isUserInMembers: isUserInMembers && !userIds.some((id) => id === userId),
  }),
);

/** All groups that the user can see, joined or not. */
export const search = createSlice({
  name: 'search',
  initialState,
  reducers: {
    updateGroups: (state, { payload }: PayloadAction<Update<V2Chat, string>[]>) => {
      for (const { id, changes } of payload) foundGroups.tell(state.groups, id, changes);
    },
    removeGroups: (state, { payload }: PayloadAction<string[]>) => {
      for (const id of payload) foundGroups.remove(state.groups, id);
    },
    addMembers: (state, { payload }: PayloadAction<Joined>) => {
      hearJoined(state.groups, payload.chatId, payload);
    },
    removeMembers: (state, { payload }: PayloadAction<Left>) => {
      hearLeft(state.groups, payload.chatId, payload);
    },
  },
  extraReducers: (builder) => {
    builder
      .addCase(searchForGroups.pending, (state, { meta }) => {
        begin(state, meta.requestId);
      })
      .addCase(searchForGroups.fulfilled, (state, { payload, meta }) => {
        end(state, meta);
        answerAll(foundGroups, state.groups, meta.requestId, payload);
      })
      .addCase(searchForGroups.rejected, (state, { meta }) => {
        end(state, meta);
      });

    const getTable = (state: GroupSearchState) => state.groups;
    const getIds = ({ id }: { id: string }) => [id];
    foundGroups.addLoad(builder, searchForGroups, getTable);
    foundGroups.addChange(builder, joinGroup, getTable, {
      getIds,
      // If the user is already marked as a member, for instance because the live event came first,
      // nothing is added. Otherwise 4 members become 5, and the flag set here makes `hearJoined`
      // skip the user later.
      apply: ({ isUserInMembers, membersCount = 0 }) =>
        isUserInMembers ? {} : { isUserInMembers: true, membersCount: membersCount + 1 },
    });
    foundGroups.addChange(builder, updateGroupOwner, getTable, {
      getIds,
      // `isDeleted` comes after the spread, so it is false whatever the given owner says.
      apply: (_, { owner }) => ({ owner: { ...owner, isDeleted: false } as TeamchatUser }),
    });
  },
});

export const { updateGroups, removeGroups, addMembers, removeMembers } = search.actions;
