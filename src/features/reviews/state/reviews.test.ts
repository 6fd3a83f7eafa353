import { waitFor } from '@testing-library/react';
import { beginAnew, platform } from '@/core/api/testing/platform';
import { store } from '@/core/store/store';
import { isLastPage } from '@/model/paging';
import type { CustomerReview, ReviewConfigEntry } from '@/model/review';
import {
  deleteComment,
  deleteReview,
  getReviews,
  getReviewsConfig,
  refreshReviews,
  setSelectedReviewConfig,
} from './actions';
import { getQueriedReviewConfigs } from './queriedReviewConfigs';
import {
  getReviewById,
  getReviewsByCategory,
  getReviewsHelpers,
  getReviewsPage,
  selectReviewConfig,
} from './selectors';

beginAnew();

const { dispatch, getState } = store;
const getAll = () => getReviewsByCategory(getState()).all;
const getRequests = () => platform.control.received('GET /v1/reviews');

/** Starts this work and waits until the platform has got its request for reviews. */
async function begin<Work>(start: () => Work) {
  const { length } = getRequests();
  const work = start();
  await waitFor(() => expect(getRequests().length).toBeGreaterThan(length));
  // In an object, since a promise would be awaited here.
  return { work };
}
const load = async () => {
  await dispatch(getReviewsConfig());
  await dispatch(getReviews({}));
};

test('loads no reviews before the profiles, then those of all profiles, newest first', async () => {
  await dispatch(getReviews({}));
  expect(getRequests()).toHaveLength(0);
  expect(getReviewsHelpers(getState())).toMatchObject({ isLoading: false, isError: false });
  expect(getQueriedReviewConfigs(getState(), '')).toEqual([]);

  await load();
  const { all, answered, unanswered } = getReviewsByCategory(getState());
  const times = all.map(({ createdAt }) => createdAt);
  expect(times).toEqual(times.toSorted().reverse());
  expect(answered.length).toBeGreaterThan(1);
  expect(answered.length + unanswered.length).toBe(all.length);
});

test('finds profiles by their name, and in the picker without the row "all" also by their internal name', async () => {
  await dispatch(getReviewsConfig());
  expect(getQueriedReviewConfigs(getState(), '').map(({ id }) => id)).toEqual([
    'ALL',
    ...selectReviewConfig(getState()).map(({ id }) => id),
  ]);
  expect(getQueriedReviewConfigs(getState(), 'leipzig').map(({ name }) => name)).toEqual(['Haus Leipzig']);
  expect(getQueriedReviewConfigs(getState(), 'all rev')[0]?.id).toBe('ALL');
  expect(getQueriedReviewConfigs(getState(), 'all rev', 'default')).toEqual([]);
  expect(getQueriedReviewConfigs(getState(), 'umfrage', 'default').map(({ name }) => name)).toEqual(['Tannhof']);
});

test('shows the reviews of the profile chosen last, though its answer arrives first', async () => {
  await load();
  const total = getAll().length;
  const [first, second] = selectReviewConfig(getState()) as [ReviewConfigEntry, ReviewConfigEntry];
  platform.control.fault({ request: 'GET /v1/reviews', delay: 1200 });
  const slow = await begin(() => dispatch(setSelectedReviewConfig(first)));
  expect(getAll()).toEqual([]);
  await dispatch(setSelectedReviewConfig(second)).unwrap();
  const shown = getAll();
  await slow.work;
  expect(getAll()).toEqual(shown);
  expect(shown.length).toBeGreaterThan(0);
  expect(shown.length).toBeLessThan(total);
  expect(getReviewsPage(getState())).toEqual({ current: 0, next: null, previous: null });
});

test('after a failed change of the profile, older reviews of the new one can still be loaded', async () => {
  await load();
  expect(isLastPage(getReviewsPage(getState()))).toBe(true);
  platform.control.fault({ request: 'GET /v1/reviews', status: 500 });
  await dispatch(setSelectedReviewConfig(selectReviewConfig(getState()).at(-1)));
  expect(isLastPage(getReviewsPage(getState()))).toBe(false);
});

test('shows a reply and a review again when the platform refuses to delete them', async () => {
  await load();
  const before = getAll();
  const { id } = before.find(({ type, reply }) => type === 'INTERNAL' && reply) as CustomerReview;
  platform.control.fault({ request: 'DELETE /v1/reviews/*', status: 409, times: 2 });
  const replyDeletion = dispatch(deleteComment({ reviewId: id }));
  expect(getReviewById(getState(), id)?.reply).toBeUndefined();
  await replyDeletion;
  const deletion = dispatch(deleteReview({ id }));
  expect(getReviewById(getState(), id)).toBeUndefined();
  await deletion;
  expect(getAll()).toEqual(before);
});

test('removes what colleagues have deleted, and never shows a reply again that was deleted here', async () => {
  await load();
  const { workspace } = platform;
  const [own, other, gone] = getAll().filter(({ reply }) => reply) as [CustomerReview, CustomerReview, CustomerReview];
  const find = ({ id }: CustomerReview) => workspace.reviews.get(id) as CustomerReview;

  platform.control.fault({ request: 'GET /v1/reviews', delay: 300, after: true });
  const early = await begin(() => dispatch(refreshReviews()));
  await dispatch(deleteComment({ reviewId: own.id })).unwrap();
  await early.work;
  expect(getReviewById(getState(), own.id)?.reply).toBeUndefined();

  delete (find(other) as Partial<CustomerReview>).reply;
  const [unanswered] = getReviewsByCategory(getState()).unanswered as [CustomerReview];
  // The platform can send an empty reply for an unanswered review.
  find(unanswered).reply = {} as never;
  workspace.reviews.delete(gone.id);
  await dispatch(refreshReviews());
  expect(getReviewById(getState(), other.id)?.reply).toBeUndefined();
  expect(getReviewById(getState(), unanswered.id)?.reply).toBeUndefined();
  expect(getAll().map(({ id }) => id)).not.toContain(gone.id);
});
