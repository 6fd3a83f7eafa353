/*
 * Keeps one list of files per chat, ordered by their creation time through the shared timeline
 * helpers. Loaded pages and addAttachments provide the list if there is none; sending and deleting
 * a message change only an existing one.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { createTimelines, type Timelines } from '@/core/store/timelines';
import type { TeamchatAttachment, TeamchatTimelineItem } from '@/model/teamChat';
import { toFiles } from '../logic/toFiles';
import { deleteMessage, getAttachments, sendTeamchatMessage } from './messageActions';

export const files = createTimelines<TeamchatAttachment>({ getTime: ({ createdAt = '' }) => Date.parse(createdAt) });

const initialState: Timelines<TeamchatAttachment> = {};

/** The files of each chat, including those of messages that are not loaded. */
export const attachments = createSlice({
  // Not "attachments": the slice with the files of conversations has that name, and would take the same actions.
  name: 'teamchatAttachments',
  initialState,
  reducers: {
    addAttachments: (
      state,
      { payload }: PayloadAction<{ chatId: string; attachments: readonly TeamchatAttachment[] }>,
    ) => {
      const { items } = files.provide(state, payload.chatId);
      for (const file of payload.attachments) files.add(items, file);
    },
    // Leaves an unknown chat alone, so a removal never creates an empty list.
    removeFiles: (state, { payload: { chatId, ids } }: PayloadAction<{ chatId: string; ids: string[] }>) => {
      const list = state[chatId];
      if (list) for (const id of ids) files.remove(list.items, id);
    },
  },
  extraReducers: (builder) => {
    // A deleted message takes its files along by their ids. Without `fileIds` no file is affected.
    files.addChange(builder, deleteMessage, (state, { id }) => state[id]?.items, {
      getIds: ({ fileIds = [] }) => fileIds,
      apply: () => null,
    });
    files.addPages(builder, getAttachments, (state, { id }) => files.provide(state, id));
    // One message can bring several files. If the chat has no list yet, they are not kept.
    files.addCreation(
      builder,
      sendTeamchatMessage,
      (state, { chatId }) => state[chatId]?.items,
      (message: TeamchatTimelineItem) => toFiles(message),
    );
  },
});

export const { addAttachments, removeFiles } = attachments.actions;
