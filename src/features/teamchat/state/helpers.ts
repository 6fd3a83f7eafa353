import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { TeamchatTimelineItem } from '@/model/teamChat';

type HelpersState = {
  /** The message being edited, or `null`. The typed text is in the composers' slice. */
  messageToEdit: Pick<TeamchatTimelineItem, 'id' | 'chatId'> | null;
};

const initialState: HelpersState = { messageToEdit: null };

/** The message being edited. There is only one at a time in the whole team chat. */
export const helpers = createSlice({
  name: 'helpers',
  initialState,
  reducers: {
    /** `null` ends the editing. */
    setMessageToEdit: (state, { payload }: PayloadAction<HelpersState['messageToEdit']>) => {
      state.messageToEdit = payload ? { id: payload.id, chatId: payload.chatId } : null;
    },
  },
});

export const { setMessageToEdit } = helpers.actions;
