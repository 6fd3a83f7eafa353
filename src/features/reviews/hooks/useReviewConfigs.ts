import { useLoads } from '@/core/helpers/useLoads';
import { store } from '@/core/store/store';
import { getReviewsConfig } from '../state/actions';

/** Loads the review profiles when a screen opens that shows them. */
export const useReviewConfigs = () => useLoads(() => store.dispatch(getReviewsConfig()), { key: 'configs' });
