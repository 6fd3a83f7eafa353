import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { RestApi } from '@/core/api/RestApi';
import { askAgain } from '@/core/store/askAgain';
import { answerAll } from '@/core/store/lists';
import { begin, createHelpersSelector, end, IDLE, type Loading } from '@/core/store/loading';
import { createRecords } from '@/core/store/records';
import type { Records } from '@/core/store/recordTable';
import { createAppThunk, type RootState, root } from '@/core/store/store';
import type { MessageAttachment } from '@/model/timeline';
import { keepAddresses } from '../logic/toNewerEntry';
import { deleteMessage } from './actions';

/** All files of a conversation, including those of messages that are not loaded. */
type ConversationFiles = Loading & { attachments: Records<MessageAttachment> };

type AttachmentsState = Record<string, ConversationFiles | undefined>;

/** A page size that no conversation exceeds: the gallery needs all files, and asks only once. */
const ALL = 100_000_000;

export const getAttachments = createAppThunk('attachments/getAllAttachments', async (conversationId: string) => {
  const { data } = await RestApi.getAllAttachments(conversationId, 0, ALL);
  return data;
});

/** Newest first. */
const records = createRecords<MessageAttachment>({
  sortComparer: (a, b) => Date.parse(b.createdAt) - Date.parse(a.createdAt),
  merge: (known, news) => ({ ...known, ...keepAddresses(known, news) }),
});

function provideFiles(state: AttachmentsState, conversationId: string): ConversationFiles {
  state[conversationId] ??= { ...IDLE, attachments: records.getInitialState() };
  return state[conversationId];
}

const initialState: AttachmentsState = {};

export const attachments = createSlice({
  name: 'attachments',
  initialState,
  reducers: {
    addAttachments: (
      state,
      { payload }: PayloadAction<{ conversationId: string; attachments: MessageAttachment[] }>,
    ) => {
      const files = provideFiles(state, payload.conversationId);
      for (const file of payload.attachments) records.add(files.attachments, file);
    },
  },
  extraReducers: (builder) => {
    builder
      .addCase(getAttachments.pending, (state, { meta }) => {
        begin(provideFiles(state, meta.arg), meta.requestId);
      })
      .addCase(getAttachments.fulfilled, (state, { payload, meta }) => {
        const files = provideFiles(state, meta.arg);
        end(files, meta);
        answerAll(records, files.attachments, meta.requestId, payload);
      })
      .addCase(getAttachments.rejected, (state, { meta }) => {
        // An aborted load is an error too: without it the list may lack files.
        end(provideFiles(state, meta.arg), { ...meta, aborted: false });
      });

    records.addLoad(builder, getAttachments, (state, id) => provideFiles(state, id).attachments);
    records.addChange(builder, deleteMessage, (state, { conversationId }) => state[conversationId]?.attachments, {
      getIds: ({ id }, table) => table.ids.filter((file) => table.entities[file]?.messageId === id),
      apply: () => null,
    });
  },
});

export const { addAttachments } = attachments.actions;

attachments.injectInto(root);

askAgain(
  ({ attachments }) =>
    Object.values(attachments).flatMap((files) => (files ? records.getUnsure(files.attachments) : [])),
  (changes) => changes.map(({ argument }) => getAttachments((argument as { conversationId: string }).conversationId)),
);

declare module '@/core/store/store' {
  interface FeatureSlices {
    attachments: AttachmentsState;
  }
}

const { selectAll } = records.getSelectors();
const NO_FILES: MessageAttachment[] = [];

const getFiles = (state: RootState, conversationId?: string) =>
  conversationId ? state.attachments[conversationId] : undefined;

/** The files of a conversation, newest first. */
export const getChatAttachments = createSelector(
  [(state: RootState, conversationId?: string) => getFiles(state, conversationId)?.attachments],
  (table) => (table ? selectAll(table) : NO_FILES),
);

export const getAttachmentsHelpers = createHelpersSelector(getFiles);
