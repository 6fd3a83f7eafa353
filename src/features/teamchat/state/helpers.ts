import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { TeamchatTimelineItem } from '@/model/teamChat';
import { editTeamchatMessage } from './messageActions';

export type HelpersState = {
  /** With the text as it is being typed; null while nothing is edited. */
  messageToEdit: Partial<TeamchatTimelineItem> | null;
};

const initialState: HelpersState = { messageToEdit: null };

/** The message that a composer is editing. There is one for the whole team chat. */
export const helpers = createSlice({
  name: 'helpers',
  initialState,
  reducers: {
    /** The whole message begins an edit, parts of it go on with it, nothing ends it. */
    setMessageToEdit: (state, { payload }: PayloadAction<HelpersState['messageToEdit'] | undefined>) => {
      state.messageToEdit = payload ? { ...state.messageToEdit, ...payload } : null;
    },
  },
  extraReducers: (builder) => {
    builder.addCase(editTeamchatMessage.fulfilled, (state, { meta: { arg } }) => {
      const { id, text = '' } = state.messageToEdit ?? {};
      // Another edit may have begun, or this one gone on: what was typed since is not saved yet.
      if (arg.chatId && id === arg.id && text.trim() === (arg.text ?? '').trim()) state.messageToEdit = null;
    });
  },
});

export const { setMessageToEdit } = helpers.actions;
