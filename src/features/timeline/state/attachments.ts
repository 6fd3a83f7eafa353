import {
  createEntityAdapter,
  createSelector,
  createSlice,
  type EntityState,
  type PayloadAction,
} from '@reduxjs/toolkit';
import { RestApi } from '@/core/api/RestApi';
import { createAppThunk, type RootState, root } from '@/core/store/store';
import { EMPTY_PAGE, type Page } from '@/model/page';
import type { MessageAttachment } from '@/model/timeline';
import { keepAddresses } from '../logic/toNewerEntry';

/** All files of a conversation, including those of messages that are not loaded. */
type ConversationFiles = {
  isLoading: boolean;
  isError: boolean;
  /** Always the first page: all files are loaded at once. */
  page: Page;
  attachments: EntityState<MessageAttachment, string>;
};

type AttachmentsState = Record<string, ConversationFiles | undefined>;

const ALL = 100_000_000;

export const getAttachments = createAppThunk('attachments/getAllAttachments', async (conversationId: string) => {
  const { data } = await RestApi.getAllAttachments(conversationId, 0, ALL);
  return data;
});

const adapter = createEntityAdapter<MessageAttachment>({
  sortComparer: (a, b) => Date.parse(b.createdAt) - Date.parse(a.createdAt),
});

function provideFiles(state: AttachmentsState, conversationId: string): ConversationFiles {
  state[conversationId] ??= {
    isLoading: false,
    isError: false,
    page: EMPTY_PAGE,
    attachments: adapter.getInitialState(),
  };
  return state[conversationId];
}

const initialState: AttachmentsState = {};

export const attachments = createSlice({
  name: 'attachments',
  initialState,
  reducers: {
    /** Ignores actions without a `conversationId`: the team chat has an action of the same type. */
    addAttachments: (
      state,
      { payload }: PayloadAction<{ conversationId?: string; attachments: MessageAttachment[] }>,
    ) => {
      if (!payload.conversationId) return;
      const files = provideFiles(state, payload.conversationId);
      const news = payload.attachments.map((one) => keepAddresses(files.attachments.entities[one.id], one));
      files.attachments = adapter.upsertMany(files.attachments, news);
    },
  },
  extraReducers: (builder) => {
    builder
      .addCase(getAttachments.pending, (state, { meta }) => {
        Object.assign(provideFiles(state, meta.arg), { isLoading: true, isError: false });
      })
      .addCase(getAttachments.fulfilled, (state, { payload, meta }) => {
        const files = provideFiles(state, meta.arg);
        Object.assign(files, { isLoading: false, isError: false });
        files.attachments = adapter.upsertMany(files.attachments, payload.items ?? []);
      })
      .addCase(getAttachments.rejected, (state, { meta }) => {
        Object.assign(provideFiles(state, meta.arg), { isLoading: false, isError: true });
      });
  },
});

export const { addAttachments } = attachments.actions;

attachments.injectInto(root);

declare module '@/core/store/store' {
  interface FeatureSlices {
    attachments: AttachmentsState;
  }
}

const NO_FILES: MessageAttachment[] = [];

const getFiles = (state: RootState, conversationId?: string) =>
  conversationId ? state.attachments[conversationId] : undefined;

/** The files of a conversation, newest first. */
export const getChatAttachments = createSelector(
  [(state: RootState, conversationId?: string) => getFiles(state, conversationId)?.attachments],
  (table) => (table ? adapter.getSelectors().selectAll(table) : NO_FILES),
);

export const getAttachmentsHelpers = createSelector(
  [
    (state: RootState, conversationId?: string) => getFiles(state, conversationId)?.isLoading ?? false,
    (state: RootState, conversationId?: string) => getFiles(state, conversationId)?.isError ?? false,
  ],
  (isLoading, isError) => ({ isLoading, isError }),
);

export const getAttachmentsPage = (state: RootState, conversationId?: string) =>
  getFiles(state, conversationId)?.page ?? EMPTY_PAGE;

export const getAttachmentsSize = (state: RootState, conversationId?: string) =>
  getFiles(state, conversationId)?.attachments.ids.length ?? 0;
