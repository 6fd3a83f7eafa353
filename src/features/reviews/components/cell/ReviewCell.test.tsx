/*
 * Checks how a card treats a reply that lacks `updatedAt`.
 */
import { act, render, screen } from '@testing-library/react';
import { ReviewCell } from './ReviewCell';

test('a reply without a time does not show the present one', async () => {
  const review = { id: '1', type: 'GOOGLE', createdAt: '2020-05-04T10:00:00Z', reply: { comment: 'Thanks' } } as const;
  await act(async () => render(<ReviewCell review={review} variant="action" />));
  screen.getByText('Thanks');
  // The whole card is searched, so the review's own date must not contain a clock time either.
  expect(screen.queryByText(/\d\d:\d\d/)).toBeNull();
});
