import { useLoads } from '@/core/helpers/useLoads';
import { store } from '@/core/store/store';
import { fetchInboxes } from '@/features/inbox/state/actions';

/** Brings the workspace's inboxes up to date while a screen offers them. */
export function useInboxes() {
  const { isRefreshing, refresh } = useLoads(() => store.dispatch(fetchInboxes()), { key: '/inboxes' });
  return { isRefreshing, refresh: () => refresh() };
}
