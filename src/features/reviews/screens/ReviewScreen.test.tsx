import { fireEvent, screen, waitFor } from '@testing-library/react';
import { beginAnew, platform } from '@/core/api/testing/platform';
import { store } from '@/core/store/store';
import type { CustomerReview } from '@/model/review';
import { answerAlert } from '../../../../test/answerAlert';
import { renderRoutes } from '../../../../test/renderRoutes';
import { getReviewsConfig, refreshReviews } from '../state/actions';
import { getReviewsByCategory } from '../state/selectors';
import { ReviewScreen } from './ReviewScreen';

beginAnew();

const getAll = () => getReviewsByCategory(store.getState()).all;
const Chat = () => null;

/** Opens the first review that is `wanted`. */
async function openReview(wanted: (review: CustomerReview) => boolean) {
  await store.dispatch(getReviewsConfig());
  await store.dispatch(refreshReviews());
  const { id = '' } = getAll().find(wanted) ?? {};
  const screens = renderRoutes({ Review: ReviewScreen, Chat });
  await screens.open('Review', { id });
  return { ...screens, id };
}

test('a review that a reply finds deleted leaves the list, and its screen closes', async () => {
  const { id, routes } = await openReview(({ type, reply }) => type === 'GOOGLE' && !reply);
  platform.workspace.reviews.delete(id);
  fireEvent.change(screen.getByTestId('REVIEW_REPLY'), { target: { value: 'Thank you!' } });
  fireEvent.click(screen.getByRole('button', { name: 'Reply' }));
  await waitFor(() => expect(routes()).toEqual(['Main']));
  expect(getAll().map((review) => review.id)).not.toContain(id);
});

test('deleting a review closes its own screen, not one that a notification has opened above the question', async () => {
  const { open, routes } = await openReview(({ type }) => type === 'INTERNAL');
  fireEvent.click(screen.getByRole('button', { name: 'Delete' }));
  await open('Chat');
  await answerAlert('last');
  await waitFor(() => expect(routes()).toEqual(['Main', 'Chat']));
});
