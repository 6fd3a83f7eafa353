import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { usePagedLoads } from '@/core/helpers/usePagedLoads';
import { store, useAppSelector } from '@/core/store/store';
import { getReviews, refreshReviews } from '../state/actions';
import { getReviewsConfig, getReviewsHelpers, getReviewsPage, getReviewsReach } from '../state/selectors';

/**
 * Loads the reviews after the profiles. `count` is the number of reviews shown. If it is 0 further pages are loaded:
 * older reviews may belong to the chosen category.
 */
export function useReviews(count: number) {
  const { isLoading, isError, isLoaded } = useAppSelector(getReviewsHelpers);
  const hasConfigs = useAppSelector((state) => !!getReviewsConfig(state));
  const loads = usePagedLoads({
    key: hasConfigs ? 'reviews' : '',
    page: useAppSelector(getReviewsPage),
    reload: () => store.dispatch(refreshReviews()),
    getReach: () => getReviewsReach(store.getState()),
    pageSize: 50,
    loadPage: (page) => store.dispatch(getReviews(page)),
    isQuiet: true,
  });

  const isFocused = useIsFocused();
  const isSearching = hasConfigs && count === 0 && !loads.isLastPage && !isError;
  const loadNext = useEffectEvent(loads.next);
  useEffect(() => {
    // `usePagedLoads` itself loads the first page.
    if (isSearching && isLoaded && isFocused && !isLoading) void loadNext();
  }, [isSearching, isLoaded, isFocused, isLoading]);

  return { ...loads, isLoading: isLoading || isSearching, isError, isLoaded };
}
