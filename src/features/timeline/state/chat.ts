import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { askAgain } from '@/core/store/askAgain';
import { begin, end } from '@/core/store/loading';
import type { Change } from '@/core/store/records';
import { root, store } from '@/core/store/store';
import type { ActivityLogEntry, TimelineNote, TimelineObject } from '@/model/timeline';
import { getIdFromTimelineObject } from '../logic/getIdFromTimelineObject';
import { getTimeline, sendMessage } from './actions';
import { addEntryChanges } from './entryChanges';
import { addNote } from './noteActions';
import { type ChatState, timelines } from './timelines';

const initialState: ChatState = {};

/** What is loaded of the conversations' timelines, by conversation. */
export const chat = createSlice({
  name: 'chat',
  initialState,
  reducers: {
    /** `id`: the conversation. `isNew`: the entries have just been written, and whoever knows them knows them better. */
    addEntityToChat: (state, { payload }: PayloadAction<{ id: string; update: TimelineObject[]; isNew?: boolean }>) => {
      const { items } = timelines.provide(state, payload.id);
      for (const entry of payload.update) (payload.isNew ? timelines.begin : timelines.add)(items, entry);
    },
    /** `update`: keys of entries. */
    removeEntityFromChat: (state, { payload }: PayloadAction<{ id: string; update: string[] }>) => {
      const { items } = timelines.provide(state, payload.id);
      for (const key of payload.update) timelines.remove(items, key);
    },
    /** What is loaded next begins a new timeline. */
    clearChat: (state, { payload: conversationId }: PayloadAction<string>) => {
      const timeline = state[conversationId];
      if (timeline) timelines.beginAt(timeline);
    },
    addSnoozeStatusActivityLogEntityToChat: (
      state,
      { payload }: PayloadAction<{ conversationId: string; activityLog: ActivityLogEntry }>,
    ) => {
      const { conversationId, activityLog } = payload;
      const timeline = state[conversationId];
      // A timeline that was never loaded gets the entry with its first load.
      if (!timeline) return;
      // The same change can be known by another key: an event and an answer tell different parts of it.
      const doubled = Object.values(timelines.read(timeline.items).entities).filter(
        (one) => one.timelineType === activityLog.timelineType && one.timestamp === activityLog.timestamp,
      );
      for (const one of doubled) timelines.remove(timeline.items, getIdFromTimelineObject(one));
      timelines.add(timeline.items, activityLog);
    },
  },
  extraReducers: (builder) => {
    builder
      .addCase(getTimeline.pending, (state, { meta: { arg, requestId } }) => {
        const timeline = timelines.provide(state, arg.id);
        const { page = 0, keepPage = false } = arg;
        // A jump, or the way back from one.
        if (keepPage && page !== (timeline.startPage ?? 0)) timelines.beginAt(timeline, page);
        begin(timeline, requestId);
        timeline.isPaging = !keepPage;
      })
      .addCase(getTimeline.fulfilled, (state, { payload: { messages: items = [], page }, meta }) => {
        const timeline = timelines.provide(state, meta.arg.id);
        end(timeline, meta);
        timelines.answerPage(timeline, meta.requestId, { items, page }, meta.arg);
      })
      .addCase(getTimeline.rejected, (state, { meta }) => {
        end(timelines.provide(state, meta.arg.id), meta);
      });

    builder.addCase(sendMessage.fulfilled, (state, { payload: { objects, conversation }, meta: { arg } }) => {
      // One that began with this message goes on under the id that the platform has given it.
      const { items } = timelines.provide(state, conversation?.id || arg.conversationId);
      for (const entry of objects) timelines.add(items, entry);
    });
    builder.addCase(addNote.fulfilled, (state, { payload: note }) => {
      timelines.add(timelines.provide(state, note.conversationId).items, note);
    });

    addEntryChanges(builder);
    timelines.addLoad(builder, getTimeline, (state, { id }) => timelines.provide(state, id).items);
  },
});

export const { addEntityToChat, removeEntityFromChat, clearChat, addSnoozeStatusActivityLogEntityToChat } =
  chat.actions;

chat.injectInto(root);

askAgain(
  ({ chat }) => timelines.getTables(chat).flatMap(timelines.getUnsure),
  (changes) => {
    const getConversation = ({ argument }: Change) => {
      const { fallback, conversationId } = argument as { fallback?: TimelineNote; conversationId: string };
      return fallback?.conversationId ?? conversationId;
    };
    const ids = new Set(changes.map(getConversation));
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
