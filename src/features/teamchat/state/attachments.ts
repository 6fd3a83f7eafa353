import { createEntityAdapter, createSlice, type EntityState, type PayloadAction } from '@reduxjs/toolkit';
import { begin, end, IDLE, type Loading } from '@/core/store/loading';
import { EMPTY_PAGE, type Page } from '@/model/page';
import type { TeamchatAttachment } from '@/model/teamChat';
import { getAttachments, sendTeamchatMessage } from './messageActions';

export type TeamchatAttachmentList = Loading & {
  /** Of the last load that went on to older files. */
  page: Page;
  attachments: EntityState<TeamchatAttachment, string>;
};

export type AttachmentsState = Record<string, TeamchatAttachmentList | undefined>;

/** A live event may not say when: the file is new then, and stands first until a load tells the time. */
const getTime = ({ createdAt }: TeamchatAttachment) => (createdAt ? Date.parse(createdAt) : Number.MAX_SAFE_INTEGER);

/** Newest first. */
export const attachmentsAdapter = createEntityAdapter<TeamchatAttachment>({
  sortComparer: (a, b) => getTime(b) - getTime(a),
});

function provideList(state: AttachmentsState, chatId: string): TeamchatAttachmentList {
  state[chatId] ??= { ...IDLE, page: EMPTY_PAGE, attachments: attachmentsAdapter.getInitialState() };
  return state[chatId];
}

// A list that was only just made gets a new table from the adapter: always assign.
function addFiles(list: TeamchatAttachmentList, files: readonly TeamchatAttachment[]) {
  list.attachments = attachmentsAdapter.upsertMany(list.attachments, files);
}

const initialState: AttachmentsState = {};

/** The files of each chat, also of messages that its timeline has not loaded. */
export const attachments = createSlice({
  name: 'attachments',
  initialState,
  reducers: {
    /** Conversations with customers have an action of the same type, which names no chat. */
    addAttachments: (
      state,
      { payload }: PayloadAction<{ chatId?: string; attachments?: readonly TeamchatAttachment[] }>,
    ) => {
      if (payload.chatId) addFiles(provideList(state, payload.chatId), payload.attachments ?? []);
    },
  },
  extraReducers: (builder) => {
    builder
      .addCase(getAttachments.pending, (state, { meta }) => {
        if (meta.arg.id) begin(provideList(state, meta.arg.id), meta.requestId);
      })
      .addCase(getAttachments.fulfilled, (state, { payload, meta }) => {
        const list = provideList(state, meta.arg.id);
        end(list, meta);
        if (!meta.arg.keepPage) list.page = payload.page;
        addFiles(list, payload.items ?? []);
      })
      .addCase(getAttachments.rejected, (state, { meta }) => {
        if (meta.arg.id) end(provideList(state, meta.arg.id), meta);
      })
      .addCase(sendTeamchatMessage.fulfilled, (state, { payload, meta }) => {
        const list = state[meta.arg.chatId];
        if (!list) return;
        const { createdAt, createdByUser } = payload;
        addFiles(
          list,
          (payload.attachments ?? []).map((file) => ({ ...file, createdAt, createdByUser })),
        );
      });
  },
});

export const { addAttachments } = attachments.actions;
