/*
 * Connects the thread's load action and selectors to `usePagedTimeline`, which does the paging,
 * reloading and error handling.
 */
import { getThreadTimeline } from '../state/messageActions';
import { getThreadHelpers, getThreadPage, getThreadReach, getThreadSize } from '../state/selectThread';
import { usePagedTimeline } from './usePagedTimeline';

/**
 * Without `getUnreadCount`, a reload after a return goes by the number of stored replies.
 */
const source = {
  load: getThreadTimeline,
  getHelpers: getThreadHelpers,
  getPage: getThreadPage,
  getSize: getThreadSize,
  getReach: getThreadReach,
};

/** Loads the replies of a thread. */
export const useThread = (threadId: string) => usePagedTimeline(threadId, source);
