/*
 * Keeps the loaded replies of threads, one timeline for each. Live events, the user's own sending
 * and deleting, and page loads all change these timelines through the shared `timelines` helpers.
 * The answer for the list of threads also brings the latest replies of each thread, which become a
 * first page here before a thread is opened. Events without a `parentId` do not concern a thread
 * and change nothing.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { ReactionEvent, TeamchatTimelineItem, TimelineEvent } from '@/model/teamChat';
import { getThreads, readAllThreadMessages } from './chatActions';
import { addItemChanges } from './itemChanges';
import { deleteThreadMessage, getThreadTimeline, sendThreadMessage } from './messageActions';
import { changeReaction, type TeamchatTimelines, timelines } from './timelines';

const initialState: TeamchatTimelines = {};

/** The loaded replies of each thread, by the id of its first message. */
export const thread = createSlice({
  name: 'thread',
  initialState,
  reducers: {
    /** Adds a new reply or updates a changed one. */
    addNewThreadMessage: (state, { payload: { parentId, item } }: PayloadAction<TimelineEvent>) => {
      if (parentId) timelines.add(timelines.provide(state, parentId).items, item);
    },
    updateReaction: (state, { payload }: PayloadAction<ReactionEvent>) => {
      // Unlike a new reply, a reaction does not create a timeline: for a thread that is not stored
      // it is dropped.
      const timeline = payload.parentId ? state[payload.parentId] : undefined;
      if (timeline) changeReaction(timeline.items, payload.timelineItemId, payload);
    },
  },
  extraReducers: (builder) => {
    builder
      .addCase(deleteThreadMessage, (state, { payload: { parentId, itemId } }) => {
        const timeline = parentId ? state[parentId] : undefined;
        if (timeline) timelines.remove(timeline.items, itemId);
      })
      .addCase(getThreads.fulfilled, (state, { payload, meta }) => {
        for (const { parentMessage, lastMessages: items, replyCounts } of payload.items) {
          if (!items) continue;
          // Without a count there may be more: the replies loaded earlier stay.
          const isWhole = replyCounts !== undefined && replyCounts <= items.length;
          // With 3 replies and a count of 3 there is no next page. With a count of 5, or none,
          // `next` is 1.
          const page = { current: 0, next: isWhole ? null : 1, previous: null };
          const timeline = timelines.provide(state, parentMessage.id);
          const { loads } = timeline.items;
          // If the thread was stored only after the load began, its replies are newer than the answer, which can lack them.
          const isNewer = !loads.some(({ requestId }) => requestId === meta.requestId);
          const { ids } = timelines.read(timeline.items);
          // Collected before `answerPage` changes the timeline and added again after it, so that
          // replies missing from the answer are kept.
          const news = isNewer ? ids.flatMap((id) => timelines.getTold(timeline.items, id) ?? []) : [];
          timelines.answerPage(timeline, meta.requestId, { items, page }, { keepPage: true });
          for (const reply of news) timelines.add(timeline.items, reply);
        }
      })
      .addCase(readAllThreadMessages.fulfilled, (state) => {
        // Read replies are skipped, so they get no needless change.
        for (const table of timelines.getTables(state))
          for (const id of table.ids) if (table.entities[id]?.isUnread) timelines.tell(table, id, { isUnread: false });
      });

    addItemChanges(builder, 'thread');
    timelines.addPages(builder, getThreadTimeline, (state, { id }) => timelines.provide(state, id));
    // Registers the load with the tables. The search for `meta.requestId` in `loads` above depends
    // on this.
    timelines.addLoad(builder, getThreads, timelines.getTables);
    // For a thread that is not stored there is no table, so `undefined` is returned.
    timelines.addCreation(
      builder,
      sendThreadMessage,
      (state, { threadId }) => state[threadId]?.items,
      (reply: TeamchatTimelineItem) => [reply],
    );
  },
});

export const { addNewThreadMessage, updateReaction } = thread.actions;
