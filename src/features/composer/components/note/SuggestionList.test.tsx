import { render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { SuggestionList } from './SuggestionList';

const draw = (count: number) => (
  <SuggestionList
    items={Array.from({ length: count }, (_, index) => `Person ${index}`)}
    activeIndex={0}
    getKey={(name) => name}
    renderRow={(name, style) => <Text style={style}>{name}</Text>}
  />
);

test('after another letter the best match is visible, though the list was scrolled', () => {
  const { rerender } = render(draw(50));
  const list = screen.getByTestId('SUGGESTIONS').firstElementChild as HTMLElement;
  list.scrollTop = 800;
  rerender(draw(50));
  expect(list.scrollTop).toBe(800);
  rerender(draw(30));
  expect(list.scrollTop).toBe(0);
});
