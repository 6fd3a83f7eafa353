import { useLoads } from '@/core/helpers/useLoads';
import { useAppDispatch } from '@/core/store/store';
import { fetchMessageChannels } from '@/features/contacts/state/messageChannelActions';

/** Loads the workspace's channels when a screen opens that shows them. */
export function useMessageChannels() {
  const dispatch = useAppDispatch();
  return useLoads(() => dispatch(fetchMessageChannels()), { key: 'channels' });
}
