import { useLoads } from '@/core/helpers/useLoads';
import { store } from '@/core/store/store';
import { getMessageChannel } from '@/features/inbox/state/actions';

/** Keeps the channel of a conversation up to date. */
export function useMessageChannel(channelId = '', conversationId = '') {
  const { isRefreshing, refresh } = useLoads(
    () => store.dispatch(getMessageChannel({ id: channelId, conversationId })),
    { key: channelId && `${channelId} ${conversationId}` },
  );
  return { isRefreshing, refresh };
}
