import { useLoads } from '@/core/helpers/useLoads';
import { store, useAppSelector } from '@/core/store/store';
import { fetchInboxes } from '../state/actions';
import { getInboxes } from '../state/inboxSelectors';

type Options = Pick<Parameters<typeof useLoads>[1], 'isOpen' | 'isEachTime'>;

/** Loads the workspace's inboxes when a screen opens that offers them. */
export function useInboxes(options: Options = {}) {
  const isKnown = useAppSelector((state) => getInboxes(state).length > 0);
  return useLoads(() => store.dispatch(fetchInboxes()), { key: 'inboxes', isKnown, ...options });
}
