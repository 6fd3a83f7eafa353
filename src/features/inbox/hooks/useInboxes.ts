import { useLoads } from '@/core/helpers/useLoads';
import { store } from '@/core/store/store';
import { fetchInboxes } from '../state/actions';

/** Loads the workspace's inboxes when a screen opens that offers them. */
export function useInboxes() {
  const { refresh } = useLoads(() => store.dispatch(fetchInboxes()), { key: '/inboxes' });
  return { refresh };
}
