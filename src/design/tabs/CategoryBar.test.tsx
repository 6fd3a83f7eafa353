/*
 * Guards the use of positions as keys: with titles as keys, a new count would mount another chip
 * and the focus would be lost.
 */
import { render, screen } from '@testing-library/react';
import { CategoryBar } from './CategoryBar';

test('a chip keeps the focus when the count in its title changes', () => {
  const draw = (title: string) => (
    <CategoryBar routes={['All', title]} index={0} onIndexChange={() => {}} isCentered={false} />
  );
  const { rerender } = render(draw('👍 1'));
  screen.getByRole('tab', { name: '👍 1' }).focus();
  rerender(draw('👍 2'));
  expect(document.activeElement).toBe(screen.getByRole('tab', { name: '👍 2' }));
});
