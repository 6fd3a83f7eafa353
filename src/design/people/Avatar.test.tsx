import { fireEvent, render, screen } from '@testing-library/react';
import { Avatar } from './Avatar';

test('a picture that cannot be loaded gives way to the initials, the next one is tried again', () => {
  const { container, rerender } = render(<Avatar url="/gone.png" initials="JP" />);
  const picture = () => container.querySelector('img');
  fireEvent.error(picture() as Element);
  expect(screen.getByText('JP')).toBeTruthy();

  rerender(<Avatar url="/new.png" initials="JP" />);
  expect(picture()?.getAttribute('src')).toBe('/new.png');
});
