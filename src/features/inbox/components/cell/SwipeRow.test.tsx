/*
 * Drives swipeable rows with imitated pointer events and checks whether their buttons exist, where
 * the row rests and which presses get through. Most tests start from a row that was swiped open.
 * Open rows and the selection are shared beyond a single component, so the tests wait for frames
 * and undo what they select.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import '@/app/slices';
import { Press } from '@/design/buttons/Press';
import { withStore } from '../../../../../test/withStore';
import { toggleSelection } from '../../actions/toggleSelection';
import { Swipeable } from './Swipeable';
import { SwipeRow } from './SwipeRow';

/** jsdom has no pointer events. */
const touch = (element: HTMLElement, type: string, clientX: number, buttons = 1) =>
  fireEvent(element, Object.assign(new MouseEvent(type, { clientX, buttons, bubbles: true }), { isPrimary: true }));

/**
 * Frame callbacks run in the order of their requests, so work already waiting for the next frame
 * is done before this resolves. Inside act, React also applies the updates that result.
 */
const nextFrame = () => act(() => new Promise<void>((resolve) => requestAnimationFrame(() => resolve())));

async function swipeOpen(row: HTMLElement) {
  // jsdom does not implement pointer capture, so a call to it would throw without this stub.
  row.setPointerCapture = () => {};
  touch(row, 'pointerdown', 300);
  touch(row, 'pointermove', 100);
  // The async act also lets promises settle that the release has started.
  await act(async () => void touch(row, 'pointerup', 100));
  // An opened row closes all others in the next frame, which could otherwise be that of the next test.
  await nextFrame();
}

test('a row that the list reuses has no hidden buttons when it shows the swiped conversation again', async () => {
  const draw = (id: string) => (
    <SwipeRow id={id}>
      <Text>{id}</Text>
    </SwipeRow>
  );
  // Rendering again without a key keeps the same component instance, just as a list does when it
  // reuses a row.
  const { rerender } = render(draw('swiped'), withStore);
  const row = screen.getByTestId('CONVERSATION_PREVIEW_SWIPEABLE');
  await swipeOpen(row);
  // Proves that the swipe worked; otherwise the later check for no buttons would pass without
  // meaning anything.
  expect(screen.getAllByRole('button')).toHaveLength(2);

  rerender(draw('other'));
  rerender(draw('swiped'));
  expect(screen.queryAllByRole('button')).toEqual([]);

  // The swiped conversation must not count as another open row, which would close this one.
  rerender(draw('other'));
  await swipeOpen(row);
  // The pointer moved 200 to the left, from 300 to 100, yet the row rests at 176: it settles at a
  // fixed offset, not where it was released.
  expect(row.style.transform).toBe('translateX(-176px)');
});

test('a press on an open row only closes it, and after that the keyboard opens the conversation', async () => {
  const open = jest.fn();
  render(
    <SwipeRow id="c">
      <Press label="Open" onPress={open} />
    </SwipeRow>,
    withStore,
  );
  await swipeOpen(screen.getByTestId('CONVERSATION_PREVIEW_SWIPEABLE'));
  const conversation = screen.getByRole('button', { name: 'Open' });
  touch(conversation, 'pointerdown', 50);
  // Detail 1 marks a click made with a pointer, which the open row has to swallow.
  fireEvent.click(conversation, { detail: 1 });
  expect(open).not.toHaveBeenCalled();
  // Browsers turn the Enter key into a click with the detail 0.
  fireEvent.click(conversation, { detail: 0 });
  // Exactly one call in total shows that the first click was not merely delayed.
  expect(open).toHaveBeenCalledTimes(1);
});

test('an open row that a held press has closed does not spring open when the pointer then moves', async () => {
  const open = jest.fn();
  render(
    <Swipeable id="h" control={null} onPress={open}>
      <Text>h</Text>
    </Swipeable>,
    withStore,
  );
  const row = screen.getByTestId('CONVERSATION_PREVIEW_SWIPEABLE');
  await swipeOpen(row);
  const conversation = screen.getByTestId('CONVERSATION_CELL');
  touch(conversation, 'pointerdown', 50);
  fireEvent.mouseDown(conversation, { buttons: 1 });
  // The row closes while the press is still held, some time after it began, hence the polling.
  await waitFor(() => expect(row.style.transform).toBe(''));
  // Still the same gesture, with the button down: moving from 50 to 70 must not bring the old
  // offset back.
  touch(conversation, 'pointermove', 70);
  expect(row.style.transform).toBe('');
  touch(conversation, 'pointerup', 70, 0);
  fireEvent.mouseUp(conversation);
  // This click ends the press that closed the row, so it must not open the conversation either.
  fireEvent.click(conversation, { detail: 1 });
  expect(open).not.toHaveBeenCalled();
});

test('an open row closes when another conversation is selected', async () => {
  render(
    <SwipeRow id="s">
      <Text>s</Text>
    </SwipeRow>,
    withStore,
  );
  const row = screen.getByTestId('CONVERSATION_PREVIEW_SWIPEABLE');
  await swipeOpen(row);
  // No row here shows this id: the open one has to close through the shared state, not through its
  // own props.
  toggleSelection('other', 'OPEN');
  await nextFrame();
  expect(row.style.transform).toBe('');
  // While one is selected, no row can be swiped.
  toggleSelection('other', 'OPEN');
});

test('a mouse whose button was released outside the row does not swipe it', () => {
  render(
    <SwipeRow id="m">
      <Text>m</Text>
    </SwipeRow>,
    withStore,
  );
  const row = screen.getByTestId('CONVERSATION_PREVIEW_SWIPEABLE');
  row.setPointerCapture = () => {};
  touch(row, 'pointerdown', 300);
  // No pointerup reaches the row, so a move with no button pressed is its only sign that the
  // gesture is over. The next move, 200 left of the start, would otherwise open it.
  touch(row, 'pointermove', 290, 0);
  // The button is pressed again, but on something else.
  touch(row, 'pointermove', 100);
  expect(screen.queryAllByRole('button')).toEqual([]);
});
