import { fireEvent, render, screen } from '@testing-library/react';
import { Avatar } from './Avatar';

test('initials replace a picture that does not load, until there is another picture', () => {
  const { container, rerender } = render(<Avatar url="/gone.png" initials="JP" />);
  const picture = () => container.querySelector('img');
  fireEvent.error(picture() as Element);
  expect(screen.getByText('JP')).toBeTruthy();

  rerender(<Avatar url="/new.png" initials="JP" />);
  expect(picture()?.getAttribute('src')).toBe('/new.png');
});
