import { useLoads } from '@/core/helpers/useLoads';
import { store, useAppSelector } from '@/core/store/store';
import { isLastPage as isLast } from '@/model/paging';
import { getReviews } from '../state/actions';
import { getReviewsConfig, getReviewsHelpers, getReviewsPage } from '../state/selectors';

/** Loads the reviews as soon as the profiles are known, whose reviews they are. */
export function useReviews() {
  const { isLoading, isError } = useAppSelector(getReviewsHelpers);
  const page = useAppSelector(getReviewsPage);
  const hasConfigs = useAppSelector((state) => !!getReviewsConfig(state));
  const { isRefreshing, refresh, retry, track } = useLoads(
    () => store.dispatch(getReviews({ page: 0, size: 100, keepPage: true })),
    { key: hasConfigs ? 'reviews' : '' },
  );
  const isLastPage = isLast(page);
  return {
    isLoading,
    isError,
    isRefreshing,
    isLastPage,
    page,
    refresh: () => refresh(),
    retry,
    next: () => {
      if (!isLoading && !isLastPage) void track(store.dispatch(getReviews({ page: page.next || 1, size: 50 })));
    },
  };
}
