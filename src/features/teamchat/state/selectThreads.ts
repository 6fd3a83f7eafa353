import { createSelector } from '@reduxjs/toolkit';
import { getSignedInUserIds } from '@/core/store/account/selectors';
import { createHelpersSelector } from '@/core/store/loading';
import type { RootState } from '@/core/store/store';
import { threadList } from './threads';
import { getTeamchat } from './v2teamchat';

const getState = (state: RootState) => getTeamchat(state).threads;

export const getThreadsHelpers = createHelpersSelector((state) => getState(state).threads);
export const getThreadsPage = (state: RootState) => getState(state).threads.page;
/** How far the threads are loaded. */
export const getThreadsReach = (state: RootState) => threadList.getReach(getState(state).threads);
/** The loaded threads, latest activity first. */
export const getThreadsMessages = (state: RootState) => threadList.getUnbroken(getState(state).threads);
export const getThread = (state: RootState, id: string) => getState(state).threads.items.entities[id];
export const getThreadsSize = (state: RootState) => getThreadsMessages(state).length;

/**
 * `messages` are the loaded threads, with their replies oldest first. `unread` has the id of the first unread reply from
 * somebody else, by thread id.
 */
export const getThreadsMessagesWithUnreadMap = createSelector(
  [getThreadsMessages, getSignedInUserIds],
  (threads, { id: ownId }) => {
    const unread: Record<string, string> = {};
    const messages = threads.map((thread) => {
      if (!thread.lastMessages) return thread;
      const lastMessages = thread.lastMessages.toSorted((a, b) => Date.parse(a.createdAt) - Date.parse(b.createdAt));
      const first = lastMessages.find(({ isUnread, createdByUser }) => isUnread && createdByUser?.id !== ownId);
      if (first) unread[thread.parentMessage.id] = first.id;
      return { ...thread, lastMessages };
    });
    return { messages, unread };
  },
);
