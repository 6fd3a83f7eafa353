import { RestApi } from '@/core/api/RestApi';
import { createAppThunk } from '@/core/store/store';
import { getInboxes } from '@/features/inbox/state/inboxSelectors';
import type { ContactConversation } from '@/model/contact';
import type { ConversationTypeValue, MessageChannel as PlatformChannel } from '@/model/conversation';

export type MessageChannel = PlatformChannel & { conversationType: ConversationTypeValue };

/** An existing conversation of a contact. */
export type UserConversation = {
  id: string;
  type: ConversationTypeValue;
  inboxName: string;
  inboxId: string;
};

const mapToChannel = (channel: PlatformChannel): MessageChannel => ({
  ...channel,
  conversationType: channel.type,
});

const mapToConversationWithUser = ({ id, type, inbox }: ContactConversation): UserConversation => ({
  id,
  type,
  inboxName: inbox.name,
  inboxId: inbox.id,
});

/** Loads the channels that the user can write on. With a contact only those that can reach it. */
export const fetchMessageChannels = createAppThunk(
  'messageChannels/fetchMessageChannels',
  async (contactId: string | undefined, { getState }) => {
    const inboxIds = getInboxes(getState()).map(({ id }) => id);
    const { data } = await RestApi.getChannels(contactId, inboxIds);
    return data.map(mapToChannel);
  },
);

export const fetchUserConversations = createAppThunk(
  'messageChannels/fetchUserConversations',
  async (contactId: string) => {
    const { data } = await RestApi.getUserConversations(contactId);
    return data.map(mapToConversationWithUser);
  },
);
