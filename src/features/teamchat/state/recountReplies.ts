import type { AppDispatch, RootState } from '@/core/store/store';
import { getThreads } from './chatActions';
import { getChatTimeline } from './messageActions';
import { threadList } from './threads';
import { timelines } from './timelines';
import { getTeamchat } from './v2teamchat';

type Thread = { chatId: string; threadId: string };

/**
 * Call this after a reply was deleted. It loads the first message of the thread again, in its chat and in the list of
 * threads: nothing tells whether the loaded number still counts the reply, nor who has written the others. `before` is the
 * state before the deletion: if the number fell to 0 by mistake, the thread is gone from here, and only `before` tells
 * which page has it.
 */
export const recountReplies =
  ({ chatId, threadId }: Thread, before: RootState) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    const { chats, threads } = getTeamchat(getState());
    const earlier = getTeamchat(before);
    // After a change of the workspace neither is loaded any more.
    const inChat =
      chats[chatId] &&
      (timelines.getPageWith(chats[chatId], threadId) ?? timelines.getPageWith(earlier.chats[chatId], threadId));
    const inList =
      threads.threads.part &&
      (threadList.getPageWith(threads.threads, threadId) ?? threadList.getPageWith(earlier.threads.threads, threadId));
    if (inChat) void dispatch(getChatTimeline({ id: chatId, ...inChat }));
    if (inList) void dispatch(getThreads(inList));
  };
