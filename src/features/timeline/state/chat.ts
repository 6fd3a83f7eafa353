import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { PAST_THE_CACHE } from '@/core/api/endpoints/cacheFor';
import { askAgain } from '@/core/store/askAgain';
import { root, store } from '@/core/store/store';
import type { SendMessageResponse } from '@/model/message';
import type { ActivityLogEntry, TimelineNote, TimelineObject } from '@/model/timeline';
import { getIdFromTimelineObject } from '../logic/getIdFromTimelineObject';
import { getTimeline, sendMessage, type TimelineAnswer } from './actions';
import { addEntryChanges } from './entryChanges';
import { addNote } from './noteActions';
import { type ChatState, type ConversationTimeline, timelines } from './timelines';

const initialState: ChatState = {};

/** The loaded entries of each conversation, by its id. */
export const chat = createSlice({
  name: 'chat',
  initialState,
  reducers: {
    /**
     * `id` is that of the conversation. `isNew`: these are new entries; if one is already known it is not overwritten.
     */
    addEntityToChat: (state, { payload }: PayloadAction<{ id: string; update: TimelineObject[]; isNew?: boolean }>) => {
      const { items } = timelines.provide(state, payload.id);
      for (const entry of payload.update) (payload.isNew ? timelines.addNew : timelines.add)(items, entry);
    },
    /** `update` has the keys of the entries. */
    removeEntityFromChat: (state, { payload }: PayloadAction<{ id: string; update: string[] }>) => {
      const { items } = timelines.provide(state, payload.id);
      for (const key of payload.update) timelines.remove(items, key);
    },
    /** Removes all entries of a conversation. The next load starts a new timeline. */
    clearChat: (state, { payload: conversationId }: PayloadAction<string>) => {
      const timeline = state[conversationId];
      if (!timeline) return;
      timelines.beginAt(timeline);
      timeline.clears = (timeline.clears ?? 0) + 1;
    },
    addSnoozeStatusActivityLogEntityToChat: (
      state,
      { payload }: PayloadAction<{ conversationId: string; activityLog: ActivityLogEntry }>,
    ) => {
      const { conversationId, activityLog } = payload;
      const timeline = state[conversationId];
      // Without a timeline there is nothing to add it to. The first load will contain the entry.
      if (!timeline) return;
      // Remove the same change under another key: an event and an answer have different fields, from which the key is
      // made.
      const doubled = Object.values(timelines.read(timeline.items).entities).filter(
        (one) => one.timelineType === activityLog.timelineType && one.timestamp === activityLog.timestamp,
      );
      for (const one of doubled) timelines.remove(timeline.items, getIdFromTimelineObject(one));
      timelines.add(timeline.items, activityLog);
    },
  },
  extraReducers: (builder) => {
    builder.addCase(getTimeline.pending, (state, { meta: { arg } }) => {
      const timeline: ConversationTimeline = timelines.provide(state, arg.id);
      const { page = 0, keepPage = false } = arg;
      // Another start page means a jump to older entries, or the return to the newest ones.
      if (keepPage && page !== (timeline.startPage ?? 0)) timelines.beginAt(timeline, page);
      timeline.isPaging = !keepPage;
    });

    addEntryChanges(builder);
    timelines.addPages(
      builder,
      getTimeline,
      (state, { id }) => timelines.provide(state, id),
      ({ messages: items, page }: TimelineAnswer) => ({ items, page }),
    );
    timelines.addCreation(
      builder,
      sendMessage,
      // A first message creates its conversation, which gets another id than the one in the argument.
      (state, { conversationId }, result?: SendMessageResponse) =>
        timelines.provide(state, result?.conversation.id ?? conversationId).items,
      ({ objects }: SendMessageResponse) => objects,
    );
    timelines.addCreation(
      builder,
      addNote,
      (state, { note }) => timelines.provide(state, note.conversationId).items,
      (note: TimelineNote) => [note],
    );
  },
});

export const { addEntityToChat, removeEntityFromChat, clearChat, addSnoozeStatusActivityLogEntityToChat } =
  chat.actions;

chat.injectInto(root);

askAgain(
  ({ chat }) => timelines.getTables(chat).flatMap(timelines.getUnsure),
  (changes) =>
    timelines.getPagesOf(store.getState().chat, changes).map((page) => getTimeline({ ...page, cache: PAST_THE_CACHE })),
);

declare module '@/core/store/store' {
  interface FeatureSlices {
    chat: ChatState;
  }
}
