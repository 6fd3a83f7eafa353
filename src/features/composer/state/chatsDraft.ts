import { createEntityAdapter, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { root } from '@/core/store/store';

/** What was typed into the composer of a conversation, team chat or thread, and not sent yet. */
export type DraftedMessage = { id: string; value: string };

export const draftAdapter = createEntityAdapter<DraftedMessage>();
const initialState = draftAdapter.getInitialState();

/** Under which the note of a conversation is kept, apart from the message to its customer. */
export const getNoteDraftId = (conversationId: string) => `note:${conversationId}`;

/** Kept on the device. Typed texts outlive sign-outs and changes of the workspace, so nothing resets them. */
export const draft = createSlice({
  name: 'drafted_messages',
  reducerPath: 'chatsDraft',
  initialState,
  reducers: {
    setDraft: draftAdapter.upsertOne,
    deleteDraft: (state, { payload }: PayloadAction<{ id: string }>) => {
      draftAdapter.removeOne(state, payload.id);
    },
  },
});

export const { setDraft, deleteDraft } = draft.actions;

draft.injectInto(root);

declare module '@/core/store/store' {
  interface FeatureSlices {
    chatsDraft: typeof initialState;
  }
}
