import { useLoads } from '@/core/helpers/useLoads';
import { store } from '@/core/store/store';
import { getReviewsConfig } from '../state/actions';

/** Keeps the review profiles up to date while a screen shows them. */
export function useReviewConfigs() {
  const { refresh, ...states } = useLoads(() => store.dispatch(getReviewsConfig()), { key: 'configs' });
  return { ...states, refresh: () => refresh() };
}
