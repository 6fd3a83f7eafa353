import { createEntityAdapter, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { useEffect } from 'react';
import { isEqual } from '../../helpers/isEqual';
import { createAppThunk, type RootState, root, useAppDispatch, useAppSelector } from '../store';
import { getMemberById, selectMembers } from '../team/selectors';

/** A member writes in a conversation: sent by the writing device, by its own clock. */
export type TypingEvent = { conversationId: string; userId: string; sentAt: string; type: 'NOTE' | 'CHAT' };

/** The end of typing is not announced: so many milliseconds after its event somebody counts as done. */
export const MAX_TYPING_TIME_INTERVAL = 8000;
const REFRESH = 2000;

/** One event for each person, the latest first. */
const typingAdapter = createEntityAdapter<TypingEvent, string>({
  selectId: ({ userId }) => userId,
  sortComparer: (a, b) => Date.parse(b.sentAt) - Date.parse(a.sentAt),
});

const initialState = { users: typingAdapter.getInitialState() };
type TypingState = typeof initialState;

const { selectAll } = typingAdapter.getSelectors((state: RootState) => state.typing.users);
export const getTypingUsers = selectAll;

/** Removes those who have stopped. */
export const refreshTypingUsers = createAppThunk<string[]>('typing/refreshTypingUsers', async (_, { getState }) => {
  const end = Date.now() - MAX_TYPING_TIME_INTERVAL;
  return getTypingUsers(getState()).flatMap(({ userId, sentAt }) => (Date.parse(sentAt) <= end ? userId : []));
});

export const typing = createSlice({
  name: 'typing',
  initialState,
  reducers: {
    setUsers: ({ users }, { payload }: PayloadAction<TypingEvent[]>) => {
      typingAdapter.setMany(users, payload);
    },
    removeUsers: ({ users }, { payload }: PayloadAction<string[]>) => {
      typingAdapter.removeMany(users, payload);
    },
  },
  extraReducers: (builder) => {
    builder.addCase(refreshTypingUsers.fulfilled, ({ users }, { payload }) => {
      typingAdapter.removeMany(users, payload);
    });
  },
});

export const { setUsers, removeUsers } = typing.actions;

export const getConversationTypingUserIds = (state: RootState, conversationId: string) =>
  getTypingUsers(state).flatMap((event) => (event.conversationId === conversationId ? event.userId : []));

/** Note editors tell the id by which members are kept, message composers the global one. */
const findMember = (state: RootState, id: string) =>
  getMemberById(state, id) ?? selectMembers(state).find(({ globalId }) => globalId === id);

/** Those who write in the conversation, with what is known about them. */
export const getConversationTypingMembers = (state: RootState, conversationId: string) =>
  getTypingUsers(state)
    .filter((event) => event.conversationId === conversationId)
    .map((event) => ({ ...event, ...findMember(state, event.userId) }));

export function useTypingUsers(conversationId: string) {
  const dispatch = useAppDispatch();
  const members = useAppSelector((state) => getConversationTypingMembers(state, conversationId), isEqual);
  useEffect(() => {
    if (members.length === 0) return;
    const timer = setInterval(() => dispatch(refreshTypingUsers()), REFRESH);
    return () => clearInterval(timer);
  }, [members, dispatch]);
  return members;
}

typing.injectInto(root);

declare module '@/core/store/store' {
  interface FeatureSlices {
    typing: TypingState;
  }
}
