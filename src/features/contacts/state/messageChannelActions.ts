import { RestApi } from '@/core/api/RestApi';
import { createAppThunk } from '@/core/store/store';
import { getInboxes } from '@/features/inbox/state/inboxSelectors';

/** Loads the channels that the user can write on. With a contact only those that can reach it. */
export const fetchMessageChannels = createAppThunk(
  'messageChannels/fetchMessageChannels',
  async (contactId: string | undefined, { getState }) => {
    const inboxIds = getInboxes(getState()).map(({ id }) => id);
    return (await RestApi.getChannels(contactId, inboxIds)).data;
  },
);

/** Loads the existing conversations of a contact. */
export const fetchUserConversations = createAppThunk(
  'messageChannels/fetchUserConversations',
  async (contactId: string) => (await RestApi.getUserConversations(contactId)).data,
);
