import { useLoads } from '@/core/helpers/useLoads';
import { store } from '@/core/store/store';
import { fetchMessageChannels } from '@/features/contacts/state/messageChannelActions';

/** Loads the workspace's channels when a screen opens that shows them. */
export function useMessageChannels(isKnown?: boolean) {
  return useLoads(() => store.dispatch(fetchMessageChannels()), { key: 'channels', isKnown });
}
