import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useLoads } from '@/core/helpers/useLoads';
import { store, useAppSelector } from '@/core/store/store';
import { isLastPage as isLast } from '@/model/paging';
import { getReviews } from '../state/actions';
import { getReviewsConfig, getReviewsHelpers, getReviewsPage } from '../state/selectors';

/**
 * Loads the reviews as soon as the profiles are known, whose reviews they are. `count`: how many of them show. While none
 * of the loaded ones belongs to the chosen category it loads on, since older ones may.
 */
export function useReviews(count: number) {
  const { isLoading, isError } = useAppSelector(getReviewsHelpers);
  const page = useAppSelector(getReviewsPage);
  const hasConfigs = useAppSelector((state) => !!getReviewsConfig(state));
  const { isRefreshing, refresh, retry, track } = useLoads(
    () => store.dispatch(getReviews({ page: 0, size: 100, keepPage: true })),
    { key: hasConfigs ? 'reviews' : '' },
  );
  const isLastPage = isLast(page);
  const next = () => {
    if (!isLoading && !isLastPage) void track(store.dispatch(getReviews({ page: page.next || 1, size: 50 })));
  };

  const isFocused = useIsFocused();
  const isSearching = hasConfigs && count === 0 && !isLastPage && !isError;
  const searchOn = useEffectEvent(next);
  useEffect(() => {
    if (isSearching && isFocused && !isLoading) searchOn();
  }, [isSearching, isFocused, isLoading]);

  return {
    isLoading: isLoading || isSearching,
    isError,
    isRefreshing,
    isLastPage,
    page,
    refresh: () => refresh(),
    retry,
    next,
  };
}
