/*
 * Dispatches the action that fetches a conversation's channel, under a key of both ids; without a
 * channel id the key is empty.
 */
import { useLoads } from '@/core/helpers/useLoads';
import { store } from '@/core/store/store';
import { getMessageChannel } from '@/features/inbox/state/actions';

/** Loads the channel of a conversation. */
export function useMessageChannel(channelId = '', conversationId = '') {
  useLoads(() => store.dispatch(getMessageChannel({ id: channelId, conversationId })), {
    key: channelId && `${channelId} ${conversationId}`,
  });
}
