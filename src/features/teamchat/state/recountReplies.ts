import type { AppDispatch, RootState } from '@/core/store/store';
import { getThreads } from './chatActions';
import { getChatTimeline } from './messageActions';
import { threadList } from './threads';
import { timelines } from './timelines';
import { getTeamchat } from './v2teamchat';

type Thread = { chatId: string; threadId: string };

/**
 * Call this after a reply was deleted, in the same workspace. It loads the first message of the thread again, in its chat
 * and in the list of threads. A load during the deletion may already have left the reply out, so that it was subtracted
 * twice. At 0 the thread leaves the list, and only `before`, the state before the deletion, tells which page had it.
 */
export const recountReplies =
  ({ chatId, threadId }: Thread, before: RootState) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    const { chats, threads } = getTeamchat(getState());
    const earlier = getTeamchat(before);
    const inChat =
      chats[chatId] &&
      (timelines.getPageWith(chats[chatId], threadId) ?? timelines.getPageWith(earlier.chats[chatId], threadId));
    const inList =
      threads.threads.part &&
      (threadList.getPageWith(threads.threads, threadId) ?? threadList.getPageWith(earlier.threads.threads, threadId));
    if (inChat) void dispatch(getChatTimeline({ id: chatId, ...inChat }));
    if (inList) void dispatch(getThreads(inList));
  };
