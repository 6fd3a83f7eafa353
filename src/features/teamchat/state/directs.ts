/*
 * Keeps the direct chats together with the loading state of their list. The overview and the list
 * of direct chats each bring a complete list, while `getChat` refreshes a single chat. Live
 * updates change single fields, and the user's own changes are registered with `directRecords`,
 * which works on the table `state.directs`. `begin` and `end` work on the slice itself.
 */
import { createSlice, isAnyOf, type PayloadAction, type Update } from '@reduxjs/toolkit';
import { isLost } from '@/core/api/errors';
import { answerAll } from '@/core/store/lists';
import { begin, end, IDLE } from '@/core/store/loading';
import { createRecords } from '@/core/store/records';
import type { V2Chat } from '@/model/teamChat';
import { isDirectChat } from '../logic/chatTypes';
import { archiveChat, createDirect, deleteChat, getChat, getDirects, getOverviewChats } from './chatActions';

export const directRecords = createRecords<V2Chat>({ comesWhole: true });

const initialState = { ...IDLE, directs: directRecords.getInitialState() };
type DirectsState = typeof initialState;

/** The direct chats of the signed-in user. */
export const directs = createSlice({
  name: 'directs',
  initialState,
  reducers: {
    // Each entry holds only the changed fields of one chat.
    updateDirects: (state, { payload }: PayloadAction<Update<V2Chat, string>[]>) => {
      for (const { id, changes } of payload) directRecords.tell(state.directs, id, changes);
    },
  },
  extraReducers: (builder) => {
    builder
      .addCase(getOverviewChats.fulfilled, (state, { payload, meta }) => {
        end(state, meta);
        // `end` does not do that after a silent load.
        state.isError = false;
        answerAll(directRecords, state.directs, meta.requestId, payload.directs);
      })
      .addCase(getDirects.fulfilled, (state, { payload, meta }) => {
        end(state, meta);
        state.isError = false;
        answerAll(directRecords, state.directs, meta.requestId, payload);
      })
      .addCase(getChat.fulfilled, (state, { payload, meta }) => {
        // The slice for groups hears the same answer, so each of the two takes only its own type
        // of chat.
        if (payload && isDirectChat(payload)) directRecords.answer(state.directs, meta.requestId, [payload]);
      })
      .addCase(getChat.rejected, (state, { payload, meta }) => {
        // Other failures, such as a server error, say nothing about the chat, so it stays in the
        // list.
        if (isLost(payload)) directRecords.remove(state.directs, meta.arg);
      })
      .addMatcher(isAnyOf(getOverviewChats.pending, getDirects.pending), (state, { meta }) => {
        // A silent load refreshes in the background and must not show the list as loading. The
        // argument itself is optional.
        if (!meta.arg?.silent) begin(state, meta.requestId);
      })
      .addMatcher(isAnyOf(getOverviewChats.rejected, getDirects.rejected), (state, { meta }) => {
        end(state, meta);
      });

    const getTable = (state: DirectsState) => state.directs;
    // Returning `null` from `apply` takes the chat out of the list.
    const removal = { getIds: ({ id }: { id: string }) => [id], apply: () => null };
    // These registrations follow `addMatcher`, after which Redux Toolkit accepts no `addCase`. A
    // new case belongs above the matchers.
    directRecords.addLoad(builder, getOverviewChats, getTable);
    directRecords.addLoad(builder, getDirects, getTable);
    directRecords.addLoad(builder, getChat, getTable);
    directRecords.addCreation(builder, createDirect, getTable, (chat: V2Chat) => [chat]);
    // An archived chat only leaves the overview. The list of direct chats still shows it.
    directRecords.addChange(builder, archiveChat, getTable, { ...removal, apply: () => ({ status: 'ARCHIVED' }) });
    directRecords.addChange(builder, deleteChat, getTable, removal);
  },
});

export const { updateDirects } = directs.actions;
