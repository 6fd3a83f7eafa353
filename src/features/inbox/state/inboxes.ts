import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { root } from '@/core/store/store';
import type { WorkspaceInbox } from '@/model/conversation';
import { fetchInboxes } from './actions';

type InboxesState = {
  inboxes: WorkspaceInbox[];
  /** The inbox whose views the drawer shows. Only one is open at a time. */
  expandedInboxId: string | null;
};

const initialState: InboxesState = { inboxes: [], expandedInboxId: null };

export const inboxes = createSlice({
  name: 'inboxes',
  initialState,
  reducers: {
    setExpandedInboxId: (state, { payload }: PayloadAction<string | null>) => {
      state.expandedInboxId = payload;
    },
  },
  extraReducers: (builder) => {
    builder.addCase(fetchInboxes.fulfilled, (state, { payload }) => {
      state.inboxes = payload;
    });
  },
});

export const { setExpandedInboxId } = inboxes.actions;

inboxes.injectInto(root);

declare module '@/core/store/store' {
  interface FeatureSlices {
    inboxes: InboxesState;
  }
}
