import { createEntityAdapter, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { useEffect } from 'react';
import { isEqual } from '../../helpers/isEqual';
import { createAppThunk, type RootState, root, store, useAppSelector } from '../store';
import { getMemberById, selectMembers } from '../team/selectors';

/**
 * A member is typing a note or a message in a conversation. `userId` is the member's id, but some versions of the app
 * send the global id for messages. In an event, `sentAt` comes from the clock of the member's device, which can be wrong.
 * The store has the time of arrival instead, and for a member whom it knows always the member's id.
 */
export type TypingEvent = { conversationId: string; userId: string; sentAt: string; type: 'NOTE' | 'CHAT' };

/** No event says that somebody has stopped typing. It is assumed this many milliseconds after their last event. */
const MAX_TYPING_TIME_INTERVAL = 8000;
/** In ms. How often to look for members who have stopped. */
const REFRESH = 2000;

/** Keeps one event for each member, the latest first. */
const typingAdapter = createEntityAdapter<TypingEvent, string>({
  selectId: ({ userId }) => userId,
  sortComparer: (a, b) => Date.parse(b.sentAt) - Date.parse(a.sentAt),
});

const initialState = { users: typingAdapter.getInitialState() };
type TypingState = typeof initialState;

const { selectAll: getTypingUsers } = typingAdapter.getSelectors((state: RootState) => state.typing.users);

const isTyping = ({ sentAt }: TypingEvent) => Date.parse(sentAt) > Date.now() - MAX_TYPING_TIME_INTERVAL;

/** Removes members who have stopped typing. */
export const refreshTypingUsers = createAppThunk<string[]>('typing/refreshTypingUsers', async (_, { getState }) =>
  getTypingUsers(getState()).flatMap((event) => (isTyping(event) ? [] : event.userId)),
);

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

/** Finds the sender of an event by either kind of id. */
export const findTypingMember = (state: RootState, id: string) =>
  getMemberById(state, id) ?? selectMembers(state).find(({ globalId }) => globalId === id);

export const getConversationTypingMembers = (state: RootState, conversationId: string) =>
  getTypingUsers(state)
    // The store also has members who stopped typing while nothing on the screen showed them.
    .filter((event) => event.conversationId === conversationId && isTyping(event))
    .map((event) => ({ ...event, ...findTypingMember(state, event.userId) }));

export function useTypingUsers(conversationId: string) {
  const members = useAppSelector((state) => getConversationTypingMembers(state, conversationId), isEqual);
  const isAnyTyping = members.length > 0;
  // Do not start the interval again at every change: while others go on typing it would never end.
  useEffect(() => {
    if (!isAnyTyping) return;
    const timer = setInterval(() => store.dispatch(refreshTypingUsers()), REFRESH);
    return () => clearInterval(timer);
  }, [isAnyTyping]);
  return members;
}

typing.injectInto(root);

declare module '@/core/store/store' {
  interface FeatureSlices {
    typing: TypingState;
  }
}
