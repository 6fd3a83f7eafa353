import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { createTimelines } from '@/core/store/timelines';
import type { TeamchatThread, TeamchatTimelineItem, TimelineDeleteEvent, TimelineEvent } from '@/model/teamChat';
import { getThreads } from './chatActions';
import { sendThreadMessage } from './messageActions';
import { isOutdated } from './timelines';

/** The number of replies that the list shows for each thread. */
const SHOWN_REPLIES = 3;

const getTime = ({ createdAt }: TeamchatTimelineItem) => Date.parse(createdAt);

/** `removed`: the ids of replies that were deleted since the platform has counted. Its next answer replaces them. */
type ListedThread = TeamchatThread & { removed?: string[] };

/** Sorted by the latest activity. */
export const threadList = createTimelines<ListedThread>({
  selectId: ({ parentMessage }) => parentMessage.id,
  getTime: ({ lastMessages, parentMessage }) =>
    lastMessages?.length ? Math.max(...lastMessages.map(getTime)) : getTime(parentMessage),
});

const initialState = { threads: threadList.getInitialState() };

/**
 * Adds a reply to its thread and counts it once. The same reply can arrive several times: as the answer to sending it,
 * as a live event, and again when it was edited.
 */
const addReply = threadList.defineNews('reply', (thread, item: TeamchatTimelineItem): Partial<TeamchatThread> => {
  const shown = thread.lastMessages ?? [];
  if (shown.some(({ id }) => id === item.id))
    return { lastMessages: shown.map((reply) => (reply.id === item.id && !isOutdated(item, reply) ? item : reply)) };
  // After a deletion the list can show fewer replies than usual, though the thread has more.
  const { replyCounts = 0 } = thread;
  const areSomeHidden = shown.length >= SHOWN_REPLIES || (shown.length > 0 && shown.length < replyCounts);
  // Older than all replies shown, so it was counted earlier: this is a change of an old reply.
  if (areSomeHidden && shown.every((reply) => getTime(reply) > getTime(item))) return {};
  return {
    lastMessages: [item, ...shown].toSorted((a, b) => getTime(b) - getTime(a)).slice(0, SHOWN_REPLIES),
    replyCounts: replyCounts + 1,
  };
});

type ThreadDeletion = {
  update: TimelineDeleteEvent;
  /** The newest remaining replies, newest first. Known only if the thread has been opened. */
  lastMessages?: TeamchatTimelineItem[];
};

/** The threads in which the user takes part. */
export const threads = createSlice({
  name: 'threads',
  initialState,
  reducers: {
    addThreadsMessage: (
      { threads },
      { payload: { parentId, item } }: PayloadAction<Pick<TimelineEvent, 'parentId' | 'item'>>,
    ) => {
      if (parentId) addReply(threads.items, parentId, item);
    },
    /** Removes a reply. When it was the last one the thread leaves the list. */
    deleteThreadsMessage: ({ threads }, { payload: { update, lastMessages } }: PayloadAction<ThreadDeletion>) => {
      const { parentId, itemId } = update;
      if (!parentId) return;
      // The table has no replies. But if `sendThreadMessage` still runs, its answer must not count this one.
      threadList.remove(threads.items, itemId);
      const thread = threadList.getTold(threads.items, parentId);
      if (!thread) return;
      const { lastMessages: shown = [], removed = [] } = thread;
      if (removed.includes(itemId)) return;
      // All replies are shown, and not this one: it was deleted before the list loaded, so the count lacks it already.
      if (shown.length > 0 && shown.length === thread.replyCounts && !shown.some(({ id }) => id === itemId)) return;
      const left = shown.filter(({ id }) => id !== itemId);
      // The count can be missing. The thread stays as long as it shows a reply.
      const replyCounts = Math.max(left.length, (thread.replyCounts ?? 0) - 1);
      if (replyCounts === 0) threadList.remove(threads.items, parentId);
      else
        threadList.suppose(threads.items, {
          ...thread,
          replyCounts,
          lastMessages: (lastMessages?.length ? lastMessages : left).slice(0, SHOWN_REPLIES),
          removed: [...removed, itemId],
        });
    },
    /** For a group that was deleted or that the user has left. */
    removeThreadsOfChat: ({ threads }, { payload: chatId }: PayloadAction<string>) => {
      const { ids, entities } = threadList.read(threads.items);
      const gone = ids.filter((id) => entities[id]?.parentMessage.chatId === chatId);
      for (const id of gone) threadList.remove(threads.items, id);
    },
  },
  extraReducers: (builder) => {
    builder.addCase(sendThreadMessage.fulfilled, ({ threads: { items } }, { payload, meta: { arg, requestId } }) => {
      if (!threadList.isNews(items, requestId, payload.id)) addReply(items, arg.threadId, payload);
    });
    threadList.addPages(builder, getThreads, ({ threads }) => threads);
    threadList.addLoad(builder, sendThreadMessage, ({ threads }) => threads.items);
  },
});

export const { addThreadsMessage, deleteThreadsMessage, removeThreadsOfChat } = threads.actions;
