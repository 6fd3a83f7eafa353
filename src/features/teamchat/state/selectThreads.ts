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
  [getThreadsMessages, (state: RootState) => getTeamchat(state).thread, getSignedInUserIds],
  (threads, timelines, { id: ownId }) => {
    const unread: Record<string, string> = {};
    const messages = threads.map((thread) => {
      if (!thread.lastMessages) return thread;
      const lastMessages = thread.lastMessages.toSorted((a, b) => Date.parse(a.createdAt) - Date.parse(b.createdAt));
      const { id: threadId } = thread.parentMessage;
      // Reading a thread marks only the replies in its timeline, not their copies in the list of threads.
      const replies = timelines[threadId]?.items.entities;
      const first = lastMessages.find(
        ({ id, createdByUser }) => replies?.[id]?.isUnread && createdByUser?.id !== ownId,
      );
      if (first) unread[threadId] = first.id;
      return { ...thread, lastMessages };
    });
    return { messages, unread };
  },
);
