import { getThreads } from '../state/chatActions';
import { getThreadsHelpers, getThreadsPage, getThreadsReach, getThreadsSize } from '../state/selectThreads';
import { usePagedTimeline } from './usePagedTimeline';

const source = {
  load: getThreads,
  getHelpers: getThreadsHelpers,
  getPage: getThreadsPage,
  getSize: getThreadsSize,
  getReach: getThreadsReach,
};

/** Loads the threads in which the user takes part. */
export const useThreads = () => usePagedTimeline('threads', source);
