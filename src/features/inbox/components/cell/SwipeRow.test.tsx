import { act, fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import '@/app/slices';
import { store } from '@/core/store/store';
import { SwipeRow } from './SwipeRow';

test('a row that the list reuses has no hidden buttons when it shows the swiped conversation again', async () => {
  const draw = (id: string) => (
    <Provider store={store}>
      <SwipeRow id={id}>
        <Text>{id}</Text>
      </SwipeRow>
    </Provider>
  );
  const { rerender } = render(draw('swiped'));
  const row = screen.getByTestId('CONVERSATION_PREVIEW_SWIPEABLE');
  row.setPointerCapture = () => {};
  // jsdom has no pointer events.
  const touch = (type: string, clientX: number) =>
    fireEvent(row, Object.assign(new MouseEvent(type, { clientX, bubbles: true }), { isPrimary: true }));
  touch('pointerdown', 300);
  touch('pointermove', 100);
  await act(async () => void touch('pointerup', 100));
  expect(screen.getAllByRole('button')).toHaveLength(2);

  rerender(draw('other'));
  rerender(draw('swiped'));
  expect(screen.queryAllByRole('button')).toEqual([]);
});
