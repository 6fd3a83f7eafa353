import { useLoads } from '@/core/helpers/useLoads';
import { useAppDispatch } from '@/core/store/store';
import { fetchMessageChannels } from '@/features/contacts/state/messageChannelActions';

/** Keeps the workspace's channels loaded while a screen shows them. */
export function useMessageChannels() {
  const dispatch = useAppDispatch();
  const { refresh } = useLoads(() => dispatch(fetchMessageChannels()), { key: 'channels' });
  return { refresh: () => refresh() };
}
