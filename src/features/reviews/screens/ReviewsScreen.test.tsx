import { fireEvent, screen } from '@testing-library/react';
import { fillSources } from '@/app/sources';
import { beginAnew, platform } from '@/core/api/testing/platform';
import { renderRoutes } from '../../../../test/renderRoutes';
import { ReviewsScreen } from './ReviewsScreen';

beginAnew();
beforeAll(fillSources);

test('one refresh also shows the reviews of a profile that was just added', async () => {
  const { reviews, reviewConfigs } = platform.workspace;
  await renderRoutes({ Reviews: ReviewsScreen }).open('Reviews');
  const [review] = reviews.values();
  const [config] = reviewConfigs.values();
  if (!review || !config) throw new Error('The demo data has no reviews');
  await screen.findAllByText(review.author ?? '');

  reviewConfigs.set('new', { ...config, id: 'new' });
  reviews.set('new', { ...review, id: 'new', configId: 'new', author: 'Nora Neu' });
  fireEvent.click(screen.getByRole('button', { name: 'Refresh' }));
  await screen.findByText('Nora Neu');
});
