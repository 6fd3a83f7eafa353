/*
 * Runs `useReviews` against a simulated platform and checks when pages are loaded. Small
 * components without output call the hook with different lists and put its latest result into
 * module variables, which the tests read. The profiles are loaded before the route opens, since
 * the hook waits for them.
 */
import { act, waitFor } from '@testing-library/react';
import { beginWithPlatform, platform } from '@/core/api/testing/platform';
import { announceReturn } from '@/core/helpers/useReturn';
import { reset } from '@/core/store/lifecycle';
import { store, useAppSelector } from '@/core/store/store';
import type { CustomerReview } from '@/model/review';
import { renderRoutes } from '../../../../test/renderRoutes';
import { getReviewsConfig } from '../state/actions';
import { getReviewsByCategory } from '../state/selectors';
import { useReviews } from './useReviews';

beginWithPlatform();

/**
 * Overwritten at each render, so read it again after waiting instead of keeping a copy.
 */
let loads: ReturnType<typeof useReviews>;
function Reviews() {
  loads = useReviews(useAppSelector(getReviewsByCategory).all);
  return null;
}

/**
 * The last id of an empty list is undefined, the value with which the hook's known ends begin. So
 * the search starts without a call of `next`.
 */
function EmptyCategory() {
  loads = useReviews([]);
  return null;
}

let unanswered: CustomerReview[];
function Unanswered() {
  ({ unanswered } = useAppSelector(getReviewsByCategory));
  loads = useReviews(unanswered);
  return null;
}

// Loading has to be seen as true first; otherwise the wait below could end before the request has
// begun.
test('opening the list asks for the newest reviews once', async () => {
  await store.dispatch(getReviewsConfig());
  await renderRoutes({ Reviews }).open('Reviews');
  expect(loads.isLoading).toBe(true);
  await waitFor(() => expect(loads.isLoading).toBe(false));
  expect(platform.control.received('GET /v1/reviews')).toHaveLength(1);
});

test('after a lost connection the list shows what has changed meanwhile', async () => {
  await store.dispatch(getReviewsConfig());
  await renderRoutes({ Reviews }).open('Reviews');
  await waitFor(() => expect(loads.isLoading).toBe(false));
  const [shown] = getReviewsByCategory(store.getState()).all;
  // The stored object is changed in place, so the store of the app still holds the old comment
  // until the hook loads again.
  const stored = platform.workspace.reviews.get(shown?.id ?? '');
  Object.assign(stored ?? {}, { comment: 'Edited by the customer' });
  await act(async () => announceReturn());
  await waitFor(() => expect(getReviewsByCategory(store.getState()).all[0]?.comment).toBe('Edited by the customer'));
});

test('a category without reviews on the first pages is searched up to the last one', async () => {
  const { reviews } = platform.workspace;
  const [review] = reviews.values();
  // With at least one original, 150 copies make more than 150 reviews, so three pages of 50 cannot
  // hold them all.
  for (let count = 0; review && count < 150; count++) reviews.set(`copy ${count}`, { ...review, id: `copy ${count}` });
  await store.dispatch(reset());
  await store.dispatch(getReviewsConfig());
  await renderRoutes({ EmptyCategory }).open('EmptyCategory');
  await waitFor(() => expect(loads.isLoading).toBe(false));
  // The category stays empty throughout, so only the last page can end the search, and by then all
  // reviews are listed.
  expect(store.getState().reviews.listed).toHaveLength(reviews.size);
});

test('a short category is searched on from its end, although the next page adds nothing to it', async () => {
  const { reviews } = platform.workspace;
  // The template has to be found before the map is cleared.
  const answered = [...reviews.values()].find(({ reply }) => reply);
  reviews.clear();
  for (let count = 0; answered && count < 200; count++) {
    // The reviews lie one hour apart, with r0 as the newest. In pages of 50, r5 is on the first
    // and r170 on the fourth, so the two pages between add nothing to this category.
    const createdAt = new Date(Date.now() - count * 3_600_000).toISOString();
    const reply = [5, 170].includes(count) ? undefined : answered.reply;
    reviews.set(`r${count}`, { ...answered, id: `r${count}`, createdAt, reply });
  }
  await store.dispatch(reset());
  await store.dispatch(getReviewsConfig());
  await renderRoutes({ Unanswered }).open('Unanswered');
  const getIds = () => unanswered.map(({ id }) => id);
  // The search stops here by itself: the end is now r5, which has not been reported as reached.
  // The call of `next` below reports it, and the search goes on until r170 becomes the new end.
  await waitFor(() => expect(getIds()).toEqual(['r5']));
  // The list calls this once, until it has more rows.
  act(() => void loads.next(unanswered));
  await waitFor(() => expect(getIds()).toEqual(['r5', 'r170']));
});
