/*
 * Checks when the suggestion list returns to its top: when the rows found are others, but not on a
 * mere redraw.
 */
import { render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { SuggestionList } from './SuggestionList';

const draw = (count: number, person = 'Ada') => (
  <SuggestionList
    items={Array.from({ length: count }, (_, index) => `${person} ${index}`)}
    activeIndex={0}
    getKey={(name) => name}
    renderRow={(name, style) => <Text style={style}>{name}</Text>}
  />
);

// The second case keeps the count at 50, so only the first key, "Ada 0" against "Bob 0", tells
// that the rows are others.
test.each([
  ['fewer', draw(30)],
  ['as many other', draw(50, 'Bob')],
])('when another letter finds %s rows, the best is visible though the list was scrolled', (_, found) => {
  const { rerender } = render(draw(50));
  const list = screen.getByTestId('SUGGESTIONS').firstElementChild as HTMLElement;
  list.scrollTop = 800;
  rerender(draw(50));
  expect(list.scrollTop).toBe(800);
  rerender(found);
  expect(list.scrollTop).toBe(0);
});
