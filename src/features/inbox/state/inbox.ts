import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { askAgain } from '@/core/store/askAgain';
import { root } from '@/core/store/store';
import { deleteContact, setContact } from '@/features/contacts/state/actions';
import type { NewMessageEvent } from '@/features/realtime/events/types';
import type { ConversationLabel, ConversationStatusValue, InboxReference } from '@/model/conversation';
import type { Person } from '@/model/people';
import { getStatusFacts } from '../logic/getStatusFacts';
import { isOutdated, toConversationChange } from '../logic/toConversationChange';
import { getConversationDetails } from './actions';
import { addUserChanges } from './addUserChanges';
import { addLoads, addToLists } from './loads';
import { conversations, helpersAdapter } from './tables';
import type { InboxConversation, InboxFilters } from './types';
import './unreadEffects';

const initialState = {
  conversations: conversations.getInitialState(),
  /** The paging state of each status, from its first load on. */
  helpers: helpersAdapter.getInitialState(),
  /**
   * The ids that the lists show: those that the platform has answered for `filters`, and those that arrived live or were
   * opened since.
   */
  listed: [] as string[],
  /** The filters of the last request. Answers to requests with other filters are ignored. */
  filters: undefined as InboxFilters | undefined,
};
export type InboxState = typeof initialState;

const tell = (state: InboxState, id: string, facts: Partial<InboxConversation>) =>
  conversations.tell(state.conversations, id, facts);

function addOrChange(state: InboxState, { id, ...facts }: Partial<InboxConversation>) {
  if (!id) return;
  // Live events can lack both. Only suppose that there are none: a load under way may bring them.
  const isWhole = facts.labels && facts.assignedUsers;
  if (!isWhole && !state.conversations.entities[id])
    conversations.suppose(state.conversations, { id, labels: [], assignedUsers: [] });
  conversations.add(state.conversations, { ...facts, id });
  // A conversation without a message is not listed yet.
  if (!facts.temporary) addToLists(state, id);
}

export const inbox = createSlice({
  name: 'inbox',
  initialState,
  reducers: {
    removeConversation: (state, { payload }: PayloadAction<string>) =>
      conversations.remove(state.conversations, payload),

    /** Adds a conversation, or merges the given fields into a stored one. */
    addNewConversation: (state, { payload }: PayloadAction<Partial<InboxConversation>>) => addOrChange(state, payload),

    /**
     * Computes the change in the reducer: hundreds of events can be applied at once, and each needs the result of the
     * last.
     */
    messageArrived: (state, { payload: event }: PayloadAction<NewMessageEvent>) => {
      const id = event.conversation.id || event.listConversation.id;
      const stored = conversations.getTold(state.conversations, id);
      const change = toConversationChange(stored, event);
      if (!isOutdated(stored, event.listConversation.lastActivity)) addOrChange(state, { ...change, id });
      // A note can arrive before an older message. If only the note is known, take everything else from the message.
      else if (!stored?.status) addOrChange(state, { ...change, id, lastActivity: stored?.lastActivity });
      // Otherwise the message still counts as unread.
      else if ((change.unreadCount ?? 0) > (stored.unreadCount ?? 0))
        tell(state, id, { unreadCount: change.unreadCount });
    },

    updateLabels: (state, { payload }: PayloadAction<{ conversationId: string; labels: ConversationLabel[] }>) =>
      tell(state, payload.conversationId, { labels: payload.labels }),

    updateInbox: (state, { payload: { id, inbox } }: PayloadAction<{ id: string; inbox: InboxReference }>) =>
      tell(state, id, {
        inboxId: inbox.id,
        inbox: { ...conversations.getTold(state.conversations, id)?.inbox, ...inbox },
      }),

    /** For an unknown conversation this only changes the answers of running loads, which can be older than the news. */
    changeConversationStatus: (
      state,
      { payload }: PayloadAction<{ conversationId: string; status: ConversationStatusValue }>,
    ) => {
      const { conversationId: id, status } = payload;
      tell(state, id, getStatusFacts(status));
      if (state.conversations.entities[id]) addToLists(state, id);
    },

    /** Assigns exactly the given users. An event can bring parts of a user: missing fields keep their known values. */
    updateConversationAssignedUsers: (
      state,
      { payload }: PayloadAction<{ conversationId: string; users?: (Partial<Person> & { id: string })[] }>,
    ) => {
      const { conversationId, users = [] } = payload;
      const known = conversations.getTold(state.conversations, conversationId)?.assignedUsers ?? [];
      const assignedUsers = users.map((user) => ({ ...known.find(({ id }) => id === user.id), ...user }) as Person);
      tell(state, conversationId, { assignedUsers });
    },
  },
  extraReducers: (builder) => {
    // Each conversation has its own copy of the contact: update those copies.
    builder.addCase(setContact, (state, { payload }) => {
      for (const { id } of Object.values(conversations.read(state.conversations).entities)) {
        const known = conversations.getTold(state.conversations, id)?.contact;
        if (known?.id === payload.id) tell(state, id, { contact: { ...known, ...payload } });
      }
    });
    builder.addCase(deleteContact.fulfilled, (state, { payload }) => {
      for (const { id, contact } of Object.values(conversations.read(state.conversations).entities))
        if (contact?.id === payload) conversations.remove(state.conversations, id);
    });
    addLoads(builder);
    addUserChanges(builder);
  },
});

export const {
  removeConversation,
  addNewConversation,
  messageArrived,
  updateLabels,
  updateInbox,
  changeConversationStatus,
  updateConversationAssignedUsers,
} = inbox.actions;

inbox.injectInto(root);

askAgain(
  ({ inbox }) => conversations.getUnsure(inbox.conversations),
  (changes) => [...new Set(changes.flatMap(({ ids }) => ids))].map((id) => getConversationDetails(id)),
);

declare module '@/core/store/store' {
  interface FeatureSlices {
    inbox: InboxState;
  }
}
