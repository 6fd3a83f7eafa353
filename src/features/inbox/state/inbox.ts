import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { logout, reset, resetsOn } from '@/core/store/lifecycle';
import { root } from '@/core/store/store';
import { deleteContact } from '@/features/contacts/state/actions';
import type { ConversationLabel, ConversationStatusValue, InboxReference } from '@/model/conversation';
import type { Person } from '@/model/people';
import { beginChange, endChange, NO_OVERLAPS, noteTouch, type Overlaps } from '../logic/overlaps';
import { deleteConversations } from './batchActions';
import { addLoads } from './loads';
import { addNoteChange } from './noteReaction';
import { patch } from './optimistic';
import { addUserChanges } from './reactions';
import { conversationsAdapter, helpersAdapter, placeConversations } from './tables';
import type { InboxConversation } from './types';

const initialState = {
  conversations: conversationsAdapter.getInitialState(),
  /** A status has an entry from its first load on. */
  helpers: helpersAdapter.getInitialState(),
  /** Ids as the platform has sorted them, for lists that do not begin with the newest activity. */
  order: [] as string[],
  overlaps: NO_OVERLAPS as Overlaps,
};
export type InboxState = typeof initialState;

/** A change that is complete at once; live events bring such. */
function change(state: InboxState, id: string, changes: Partial<InboxConversation>) {
  noteTouch(state.overlaps, [id], Object.keys(changes) as (keyof InboxConversation)[]);
  patch(state, id, changes);
}

function remove(state: InboxState, ids: string[]) {
  noteTouch(state.overlaps, ids, ['id']);
  conversationsAdapter.removeMany(state.conversations, ids);
}

export const inbox = createSlice({
  name: 'inbox',
  initialState,
  reducers: {
    removeConversation: (state, { payload }: PayloadAction<string>) => remove(state, [payload]),
    optimisticDeleteConversation: (state, { payload }: PayloadAction<string>) => remove(state, [payload]),

    /** Adds a conversation, or merges the given fields into a stored one. */
    addNewConversation: (state, { payload }: PayloadAction<Partial<InboxConversation>>) => {
      const { id } = payload;
      if (!id) return;
      if (state.conversations.entities[id]) change(state, id, payload);
      else {
        noteTouch(state.overlaps, [id], Object.keys(payload) as (keyof InboxConversation)[]);
        conversationsAdapter.addOne(state.conversations, { labels: [], assignedUsers: [], ...payload, id });
      }
    },

    updateLabels: (state, { payload }: PayloadAction<{ conversationId: string; labels: ConversationLabel[] }>) =>
      change(state, payload.conversationId, { labels: payload.labels }),

    updateInbox: (state, { payload: { id, inbox } }: PayloadAction<{ id: string; inbox: InboxReference }>) =>
      change(state, id, { inboxId: inbox.id, inbox: { ...state.conversations.entities[id]?.inbox, ...inbox } }),

    changeConversationStatus: (
      state,
      { payload }: PayloadAction<{ conversationId: string; status: ConversationStatusValue }>,
    ) => change(state, payload.conversationId, { status: payload.status }),

    /** Exactly the given users are assigned; what is not told of one stays as it is known. */
    updateConversationAssignedUsers: (
      state,
      { payload }: PayloadAction<{ conversationId: string; users?: (Partial<Person> & { id: string })[] }>,
    ) => {
      const { conversationId, users = [] } = payload;
      const known = state.conversations.entities[conversationId]?.assignedUsers ?? [];
      const assignedUsers = users.map((user) => ({ ...known.find(({ id }) => id === user.id), ...user }) as Person);
      change(state, conversationId, { assignedUsers });
    },
  },
  extraReducers: (builder) => {
    resetsOn(builder, initialState, logout.pending, reset.fulfilled);
    addLoads(builder);
    addUserChanges(builder);
    addNoteChange(builder);
    builder
      .addCase(deleteContact.fulfilled, (state, { payload }) => {
        const { entities, ids } = state.conversations;
        remove(
          state,
          ids.filter((id) => entities[id]?.contact?.id === payload),
        );
      })
      .addCase(deleteConversations.pending, (state, { meta }) => {
        beginChange(state.overlaps, meta.requestId, meta.arg.ids, ['id']);
        conversationsAdapter.removeMany(state.conversations, meta.arg.ids);
      })
      .addCase(deleteConversations.fulfilled, (state, { meta }) => endChange(state.overlaps, meta.requestId))
      .addCase(deleteConversations.rejected, (state, { meta }) => {
        endChange(state.overlaps, meta.requestId);
        placeConversations(
          state.conversations,
          meta.arg.fallback.filter((one) => one !== undefined),
        );
      });
  },
});

export const {
  removeConversation,
  optimisticDeleteConversation,
  addNewConversation,
  updateLabels,
  updateInbox,
  changeConversationStatus,
  updateConversationAssignedUsers,
} = inbox.actions;

inbox.injectInto(root);

declare module '@/core/store/store' {
  interface FeatureSlices {
    inbox: InboxState;
  }
}
