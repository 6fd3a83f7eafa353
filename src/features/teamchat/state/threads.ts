import { createEntityAdapter, createSlice, type PayloadAction, type Update } from '@reduxjs/toolkit';
import { begin, end, IDLE } from '@/core/store/loading';
import { EMPTY_PAGE } from '@/model/page';
import type { TeamchatThread, TeamchatTimelineItem, TimelineDeleteEvent, TimelineEvent } from '@/model/teamChat';
import { getThreads, getUnreadChats, readAllThreadMessages } from './chatActions';
import { readMessage, sendThreadMessage } from './messageActions';
import type { UnreadThreadEntry } from './records';

/** So many of the last replies show in the list. */
const SHOWN_REPLIES = 3;

const getTime = ({ createdAt }: TeamchatTimelineItem) => Date.parse(createdAt);

const getActivityTime = ({ lastMessages, parentMessage }: TeamchatThread) =>
  lastMessages?.length ? Math.max(...lastMessages.map(getTime)) : getTime(parentMessage);

/** Latest activity first. */
export const threadsAdapter = createEntityAdapter<TeamchatThread, string>({
  selectId: ({ parentMessage }) => parentMessage.id,
  sortComparer: (a, b) => getActivityTime(b) - getActivityTime(a),
});
export const unreadThreadsAdapter = createEntityAdapter<UnreadThreadEntry>();

const initialState = {
  ...IDLE,
  threads: threadsAdapter.getInitialState(),
  unread: unreadThreadsAdapter.getInitialState(),
  page: EMPTY_PAGE,
};
export type ThreadsState = typeof initialState;

/** Live events come twice, come after the answer to one's own reply and tell of changes too: each reply counts once. */
function withReply(thread: TeamchatThread, item: TeamchatTimelineItem): Partial<TeamchatThread> {
  const shown = thread.lastMessages ?? [];
  if (shown.some(({ id }) => id === item.id))
    return { lastMessages: shown.map((reply) => (reply.id === item.id ? item : reply)) };
  // Older than all that show: it was counted long ago.
  if (shown.length >= SHOWN_REPLIES && shown.every((reply) => getTime(reply) > getTime(item))) return {};
  return {
    lastMessages: [item, ...shown].toSorted((a, b) => getTime(b) - getTime(a)).slice(0, SHOWN_REPLIES),
    replyCounts: (thread.replyCounts ?? 0) + 1,
    newMessageCount: (thread.newMessageCount ?? 0) + Number(item.isUnread),
  };
}

export type ThreadDeletion = {
  update: TimelineDeleteEvent;
  /** The replies that remain, as far as the thread has been opened. */
  lastMessages?: TeamchatTimelineItem[];
};

/** The threads in which the signed-in user takes part, and what is unread in each. */
export const threads = createSlice({
  name: 'threads',
  initialState,
  reducers: {
    updateThreads: (state, { payload }: PayloadAction<Update<TeamchatThread, string>[]>) => {
      threadsAdapter.updateMany(state.threads, payload);
    },
    updateUnreadThread: ({ unread }, { payload: { id, count } }: PayloadAction<{ id: string; count: number }>) => {
      const unreadMessageCount = (unread.entities[id]?.unreadMessageCount ?? 0) + count;
      unreadThreadsAdapter.upsertOne(unread, { id, unreadMessageCount });
    },
    addThreadsMessage: (
      state,
      { payload: { parentId, item } }: PayloadAction<Pick<TimelineEvent<string>, 'parentId' | 'item'>>,
    ) => {
      const thread = parentId ? state.threads.entities[parentId] : undefined;
      if (!parentId || !thread) return;
      threadsAdapter.updateOne(state.threads, { id: parentId, changes: withReply(thread, item) });
    },
    deleteThreadsMessage: (state, { payload: { update, lastMessages } }: PayloadAction<ThreadDeletion>) => {
      const { parentId, itemId } = update;
      const thread = parentId ? state.threads.entities[parentId] : undefined;
      if (!parentId || !thread) return;
      const remaining = lastMessages?.length ? lastMessages : thread.lastMessages?.filter(({ id }) => id !== itemId);
      const replyCounts = (thread.replyCounts || 1) - 1;
      threadsAdapter.updateOne(state.threads, {
        id: parentId,
        changes: { replyCounts, lastMessages: remaining?.slice(0, SHOWN_REPLIES) ?? [] },
      });
    },
  },
  extraReducers: (builder) => {
    builder
      .addCase(getThreads.pending, (state, { meta }) => {
        begin(state, meta.requestId);
      })
      .addCase(getThreads.fulfilled, (state, { payload, meta }) => {
        end(state, meta);
        state.page = payload.page;
        threadsAdapter.upsertMany(state.threads, payload.items);
      })
      .addCase(getThreads.rejected, (state, { meta }) => {
        end(state, meta);
      })
      .addCase(sendThreadMessage.fulfilled, ({ threads }, { payload, meta: { arg } }) => {
        const thread = threads.entities[arg.threadId];
        if (thread) threadsAdapter.updateOne(threads, { id: arg.threadId, changes: withReply(thread, payload) });
      })
      .addCase(readMessage.fulfilled, ({ threads, unread }, { meta: { arg } }) => {
        if (arg.variant !== 'thread' || !arg.threadId) return;
        // The platform marks all replies up to the newest as read.
        unreadThreadsAdapter.updateOne(unread, { id: arg.threadId, changes: { unreadMessageCount: 0 } });
        const thread = threads.entities[arg.threadId];
        if (thread) thread.newMessageCount = 0;
      })
      .addCase(getUnreadChats.fulfilled, ({ unread }, { payload }) => {
        unreadThreadsAdapter.setAll(unread, payload.threads);
      })
      .addCase(readAllThreadMessages.pending, ({ unread }) => {
        unreadThreadsAdapter.removeAll(unread);
      })
      .addCase(readAllThreadMessages.fulfilled, ({ threads }) => {
        for (const { parentMessage, lastMessages } of Object.values(threads.entities))
          for (const item of [parentMessage, ...(lastMessages ?? [])]) item.isUnread = false;
      })
      .addCase(readAllThreadMessages.rejected, ({ unread }, { meta: { arg } }) => {
        unreadThreadsAdapter.upsertMany(unread, arg.fallback);
      });
  },
});

export const { updateThreads, updateUnreadThread, addThreadsMessage, deleteThreadsMessage } = threads.actions;
