import { createEntityAdapter, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { root } from '@/core/store/store';
import { mergeDraft } from '../logic/mergeDraft';

/** What was typed into the composer of a conversation, team chat or thread, and not sent yet. */
export type DraftedMessage = { id: string; value: string };

/** What the platform held for a composer when this device last heard of it. `slot`: the place of the draft there. */
type StoredText = { slot: string; draftId: string; text: string };
type Arrival = { id: string; slot: string; draft?: { id: string; text: string } };

export const draftAdapter = createEntityAdapter<DraftedMessage>();
/** Devices that wrote their record before drafts were stored on the platform have no `stored`. */
const initialState = draftAdapter.getInitialState<{ stored?: Record<string, StoredText> }>({});

/** Under which the note of a conversation is kept, apart from the message to its customer. */
export const getNoteDraftId = (conversationId: string) => `note:${conversationId}`;

function keepStored(state: typeof initialState, { id, slot, draft }: Arrival) {
  const { [id]: _, ...others } = state.stored ?? {};
  state.stored = draft ? { ...others, [id]: { slot, draftId: draft.id, text: draft.text } } : others;
}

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
    /** The platform has told what it holds, perhaps written on another device. */
    draftLoaded: (state, { payload }: PayloadAction<Arrival>) => {
      const { id, slot, draft } = payload;
      const known = state.stored?.[id];
      const typed: unknown = state.entities[id]?.value;
      if (draft) {
        const base = known?.slot === slot ? known.text : '';
        const value = mergeDraft(typeof typed === 'string' ? typed : '', base, draft.text);
        draftAdapter.upsertOne(state, { id, value });
      }
      keepStored(state, payload);
    },
    /** The platform has taken over what was typed here. */
    draftStored: (state, { payload }: PayloadAction<Arrival>) => keepStored(state, payload),
    /** The user has thrown a draft away, which means its text in the composer too. */
    storedDraftDeleted: (state, { payload: id }: PayloadAction<string>) => {
      const known = state.stored?.[id];
      if (!known) return;
      if (state.entities[id]?.value === known.text) draftAdapter.removeOne(state, id);
      keepStored(state, { id, slot: known.slot });
    },
  },
});

export const { setDraft, deleteDraft, draftLoaded, draftStored, storedDraftDeleted } = draft.actions;

draft.injectInto(root);

declare module '@/core/store/store' {
  interface FeatureSlices {
    chatsDraft: typeof initialState;
  }
}
