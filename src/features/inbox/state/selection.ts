import { createEntityAdapter, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { type RootState, root } from '@/core/store/store';

/** The entities are plain ids, in the order in which they were selected. */
const selectionAdapter = createEntityAdapter<string, string>({ selectId: (id) => id });

const initialState = { conversations: selectionAdapter.getInitialState() };
type SelectionState = typeof initialState;

export const selection = createSlice({
  name: 'selection',
  initialState,
  reducers: {
    selectConversation: ({ conversations }, { payload }: PayloadAction<string>) => {
      selectionAdapter.addOne(conversations, payload);
    },
    deselectConversation: ({ conversations }, { payload }: PayloadAction<string>) => {
      selectionAdapter.removeOne(conversations, payload);
    },
    clearSelection: ({ conversations }) => {
      selectionAdapter.removeAll(conversations);
    },
  },
});

export const { selectConversation, deselectConversation, clearSelection } = selection.actions;

export const getSelectedConversations = (state: RootState) => state.selection.conversations.ids;
export const getSelectedConversationsCount = (state: RootState) => getSelectedConversations(state).length;
export const getIsConversationSelected = (state: RootState, id: string) =>
  Object.hasOwn(state.selection.conversations.entities, id);
/** Selecting has no switch of its own: it is on while at least one conversation is selected. */
export const isMultiSelection = (state: RootState) => getSelectedConversationsCount(state) > 0;

selection.injectInto(root);

declare module '@/core/store/store' {
  interface FeatureSlices {
    selection: SelectionState;
  }
}
