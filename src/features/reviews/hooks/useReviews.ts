import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { usePagedLoads } from '@/core/helpers/usePagedLoads';
import { store, useAppSelector } from '@/core/store/store';
import type { CustomerReview } from '@/model/review';
import { getReviews, refreshReviews } from '../state/actions';
import { getReviewsConfig, getReviewsHelpers, getReviewsPage, getReviewsReach } from '../state/selectors';

const getEnd = (reviews: readonly CustomerReview[]) => reviews.at(-1)?.id;

/**
 * Loads the reviews after the profiles. `shown` are those of the chosen category. An older page may have none of them. So
 * when the user has reached their end, pages are loaded until one adds a review, or up to the last page.
 */
export function useReviews(shown: readonly CustomerReview[]) {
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
  /** The last reviews of the lists that were scrolled to their end. A list reports that only once. */
  const [ends, setEnds] = useState<(string | undefined)[]>([undefined]);
  const isSearching = hasConfigs && ends.includes(getEnd(shown)) && !loads.isLastPage && !isError;
  const loadNext = useEffectEvent(loads.next);
  useEffect(() => {
    // `usePagedLoads` itself loads the first page.
    if (isSearching && isLoaded && isFocused && !isLoading) void loadNext();
  }, [isSearching, isLoaded, isFocused, isLoading]);

  /** Call this when the list with these reviews was scrolled to its end. */
  function next(reviews: readonly CustomerReview[]) {
    setEnds((known) => [...known, getEnd(reviews)]);
    // After a failed page, the search above goes on only once another load has begun.
    return loads.next();
  }

  return { ...loads, next, isLoading: isLoading || isSearching, isError, isLoaded };
}
