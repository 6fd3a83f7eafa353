/*
 * Checks which screen a confirmed deletion removes if another one was opened while the question
 * was waiting.
 */
import { fireEvent, screen } from '@testing-library/react';
import { beginWithPlatform } from '@/core/api/testing/platform';
import { answerAlert } from '../../../../test/answerAlert';
import { renderRoutes } from '../../../../test/renderRoutes';
import { Delete } from '../components/cell/Delete';

beginWithPlatform();

const Review = () => <Delete id="1" isOpen />;
const Chat = () => null;

test('deleting a review closes its own screen, not one that a notification has opened above the question', async () => {
  const screens = renderRoutes({ Review, Chat });
  await screens.open('Review');
  fireEvent.click(screen.getByRole('button'));
  await screens.open('Chat');
  // By now Chat lies above Review. Closing merely the topmost screen would leave Main and Review.
  await answerAlert('last');
  expect(screens.routes()).toEqual(['Main', 'Chat']);
});
