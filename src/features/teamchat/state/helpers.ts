import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { TeamchatTimelineItem } from '@/model/teamChat';

export type HelpersState = {
  /** Null while nothing is edited. What is typed lies with the composers. */
  messageToEdit: Pick<TeamchatTimelineItem, 'id' | 'chatId'> | null;
};

const initialState: HelpersState = { messageToEdit: null };

/** The message that a composer is editing. There is one for the whole team chat. */
export const helpers = createSlice({
  name: 'helpers',
  initialState,
  reducers: {
    /** Nothing ends the edit. */
    setMessageToEdit: (state, { payload }: PayloadAction<HelpersState['messageToEdit'] | undefined>) => {
      state.messageToEdit = payload ? { id: payload.id, chatId: payload.chatId } : null;
    },
  },
});

export const { setMessageToEdit } = helpers.actions;
