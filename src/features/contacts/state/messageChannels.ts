import { createSlice } from '@reduxjs/toolkit';
import { type RootState, root } from '@/core/store/store';
import type { ContactConversation } from '@/model/contact';
import type { MessageChannel } from '@/model/conversation';
import { fetchMessageChannels, fetchUserConversations } from './messageChannelActions';

const initialState = {
  channels: [] as MessageChannel[],
  /** The contact that `channels` can reach. Undefined for those of the whole workspace. */
  contactId: undefined as string | undefined,
  userConversations: [] as ContactConversation[],
  /** The id of the latest request for each list. Older answers may belong to another contact and are ignored. */
  requests: {} as { channels?: string; userConversations?: string },
};
type MessageChannelsState = typeof initialState;

/**
 * The channels and existing conversations that `CreateConversationDialog` offers. `BugReportChannelScreen` loads the
 * channels of the whole workspace instead.
 */
export const messageChannels = createSlice({
  name: 'messageChannels',
  initialState,
  reducers: {},
  extraReducers: (builder) => {
    builder
      .addCase(fetchMessageChannels.pending, (state, { meta }) => {
        // A refresh keeps the list until there is a new one.
        if (state.contactId !== meta.arg) state.channels = [];
        state.contactId = meta.arg;
        state.requests.channels = meta.requestId;
      })
      .addCase(fetchMessageChannels.fulfilled, (state, { payload, meta }) => {
        if (state.requests.channels === meta.requestId) state.channels = payload;
      })
      .addCase(fetchUserConversations.pending, (state, { meta }) => {
        state.userConversations = [];
        state.requests.userConversations = meta.requestId;
      })
      .addCase(fetchUserConversations.fulfilled, (state, { payload, meta }) => {
        if (state.requests.userConversations === meta.requestId) state.userConversations = payload;
      });
  },
});

const NO_CHANNELS: MessageChannel[] = [];

/** The channels that can reach a contact, or without one those of the whole workspace, if they were loaded last. */
export const getMessageChannels = ({ messageChannels }: RootState, contactId?: string) =>
  messageChannels.contactId === contactId ? messageChannels.channels : NO_CHANNELS;
export const getUserConversations = (state: RootState) => state.messageChannels.userConversations;

messageChannels.injectInto(root);

declare module '@/core/store/store' {
  interface FeatureSlices {
    messageChannels: MessageChannelsState;
  }
}
