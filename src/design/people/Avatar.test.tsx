/*
 * Covers how the avatar chooses between picture and initials after a failure, after a lost
 * connection and in a reused row. An error event on the `img` stands for a failed download.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Avatar } from './Avatar';

test('initials replace a picture that does not load, until there is another picture', () => {
  const { container, rerender } = render(<Avatar url="/gone.png" initials="JP" />);
  const picture = () => container.querySelector('img');
  fireEvent.error(picture() as Element);
  screen.getByText('JP');

  // The avatar remembers which address failed, so another one is tried at once.
  rerender(<Avatar url="/new.png" initials="JP" />);
  expect(picture()?.getAttribute('src')).toBe('/new.png');
});

test('a picture that failed without a connection loads when the connection is back', async () => {
  const connection = jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(false);
  const { container } = render(<Avatar url="/anna.png" initials="AB" />);
  fireEvent.error(container.querySelector('img') as Element);
  // Lets pending work finish first. The avatar must have noticed the lost connection, or its
  // return would not cause a retry.
  await act(async () => {});
  expect(container.querySelector('img')).toBeNull();

  connection.mockReturnValue(true);
  act(() => void window.dispatchEvent(new Event('online')));
  expect(container.querySelector('img')).toBeTruthy();
  connection.mockRestore();
});

test('a reused row never shows the picture of the person before', () => {
  const { container, rerender } = render(<Avatar url="/anna.png" />);
  const before = container.querySelector('img');
  rerender(<Avatar url="/ben.png" />);
  // An element keeps its old picture until the new one has loaded.
  expect(container.querySelector('img')).not.toBe(before);
});
