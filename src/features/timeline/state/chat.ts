import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { askAgain } from '@/core/store/askAgain';
import { root, store } from '@/core/store/store';
import type { ActivityLogEntry, TimelineObject } from '@/model/timeline';
import { getIdFromTimelineObject } from '../logic/getIdFromTimelineObject';
import { getTimeline, sendMessage } from './actions';
import { addRecordChanges } from './entryChanges';
import { applyAnswer, beginLoad, endLoad, outdateReloadsBefore } from './loads';
import { addNote } from './noteActions';
import { addEntries, type ChatState, clearTimeline, entries, provideTimeline, removeEntries } from './timelines';

const initialState: ChatState = {};

export const chat = createSlice({
  name: 'chat',
  initialState,
  reducers: {
    /** `id`: the conversation. What is said to be new and is there already can only be newer by now. */
    addEntityToChat: (state, { payload }: PayloadAction<{ id: string; update: TimelineObject[]; isNew?: boolean }>) => {
      const timeline = provideTimeline(state, payload.id);
      // Opened at an older entry it does not reach the newest end: a new one would stand behind a gap.
      const isPart = (entry: TimelineObject) =>
        getIdFromTimelineObject(entry) in timeline.chat.entities ? !payload.isNew : timeline.startPage === 0;
      addEntries(timeline, payload.update.filter(isPart));
    },
    /** `update`: keys of entries. */
    removeEntityFromChat: (state, { payload }: PayloadAction<{ id: string; update: string[] }>) => {
      removeEntries(provideTimeline(state, payload.id), payload.update);
    },
    clearChat: (state, { payload: conversationId }: PayloadAction<string>) => {
      const timeline = state[conversationId];
      if (timeline) clearTimeline(timeline);
    },
    addSnoozeStatusActivityLogEntityToChat: (
      state,
      { payload }: PayloadAction<{ conversationId: string; activityLog: ActivityLogEntry }>,
    ) => {
      const { conversationId, activityLog } = payload;
      // A timeline that was never loaded gets the entry with its first load.
      const isKnown = state[conversationId] !== undefined;
      const timeline = provideTimeline(state, conversationId);
      if (!isKnown) return;
      const doubled = Object.values(entries.read(timeline.chat).entities).filter(
        (one) => one.timelineType === activityLog.timelineType && one.timestamp === activityLog.timestamp,
      );
      removeEntries(timeline, doubled.map(getIdFromTimelineObject));
      addEntries(timeline, [activityLog]);
    },
  },
  extraReducers: (builder) => {
    builder
      .addCase(getTimeline.pending, (state, { meta: { arg, requestId } }) => {
        beginLoad(provideTimeline(state, arg.id), requestId, arg);
      })
      .addCase(getTimeline.fulfilled, (state, { payload, meta: { arg, requestId } }) => {
        const timeline = provideTimeline(state, arg.id);
        if (arg.keepPage) outdateReloadsBefore(timeline, requestId);
        if (!endLoad(timeline, requestId)) return;
        timeline.isError = false;
        applyAnswer(timeline, requestId, payload, arg);
      })
      .addCase(getTimeline.rejected, (state, { meta: { arg, requestId, aborted } }) => {
        const timeline = provideTimeline(state, arg.id);
        if (endLoad(timeline, requestId)) timeline.isError = !aborted;
      });

    builder.addCase(sendMessage.fulfilled, (state, { payload: { objects, conversation }, meta: { arg } }) => {
      // One that began with this message goes on under the id that the platform has given it.
      addEntries(provideTimeline(state, conversation?.id || arg.conversationId), objects);
    });
    builder.addCase(addNote.fulfilled, (state, { payload: note }) => {
      addEntries(provideTimeline(state, note.conversationId), [note]);
    });

    addRecordChanges(builder);
    entries.addLoad(builder, getTimeline, (state, { id }) => provideTimeline(state, id).chat);
  },
});

export const { addEntityToChat, removeEntityFromChat, clearChat, addSnoozeStatusActivityLogEntityToChat } =
  chat.actions;

chat.injectInto(root);

askAgain(
  ({ chat }) => Object.values(chat).flatMap((timeline) => (timeline ? entries.getUnsure(timeline.chat) : [])),
  (changes) => {
    const ids = new Set(changes.map(({ argument }) => (argument as { conversationId: string }).conversationId));
    const { chat } = store.getState();
    return [...ids].map((id) =>
      getTimeline({ id, page: chat[id]?.startPage, keepPage: true, cache: { override: true } }),
    );
  },
);

declare module '@/core/store/store' {
  interface FeatureSlices {
    chat: ChatState;
  }
}
