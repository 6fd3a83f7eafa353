import { act, fireEvent, render, screen } from '@testing-library/react';
import { Press } from './Press';

const onPress = jest.fn();
beforeEach(() => onPress.mockClear());

test('dragging with the mouse is not a press, and does not disturb the keyboard', () => {
  render(<Press label="Row" onPress={onPress} />);
  const row = screen.getByRole('button');
  const hold = () => fireEvent.mouseDown(row, { button: 0, buttons: 1, clientX: 10, clientY: 10 });
  for (const moved of [3, 60]) {
    hold();
    fireEvent.mouseUp(row, { clientX: 10, clientY: 10 + moved });
    fireEvent.click(row, { clientX: 10, clientY: 10 + moved, detail: 1 });
  }
  expect(onPress).toHaveBeenCalledTimes(1);

  // Released outside the row, so there is no click. Then the Enter key, which browsers turn into a click at (0, 0).
  hold();
  fireEvent.mouseUp(document.body);
  fireEvent.click(row, { detail: 0 });
  expect(onPress).toHaveBeenCalledTimes(2);
});

test.each([
  ['lifting the finger presses nothing', false],
  ['the next touch counts if the system has cancelled this one', true],
])('after a long press, %s', (_name, isCancelled) => {
  jest.useFakeTimers();
  render(<Press label="Row" onPress={onPress} onLongPress={() => {}} />);
  const row = screen.getByRole('button');
  const touch = { changedTouches: [{ identifier: 1, target: row, pageX: 10, pageY: 10 }] };
  fireEvent.touchStart(row, { ...touch, touches: touch.changedTouches });
  act(() => jest.runOnlyPendingTimers());
  if (isCancelled) fireEvent.touchCancel(row, touch);
  // The result is false if the event was prevented. Then browsers do not turn the touch into a click.
  expect(fireEvent.touchEnd(row, touch)).toBe(isCancelled);
  jest.useRealTimers();
});

test('the Tab key only stops at what a key can press', () => {
  render(
    <>
      <Press label="Row" onPress={onPress} onLongPress={() => {}} />
      <Press label="Voice message" onLongPress={() => {}} />
      <Press role="none" testID="NOTE" onPress={onPress} />
    </>,
  );
  expect(screen.getAllByRole('button').map(({ tabIndex }) => tabIndex)).toEqual([0, -1]);
  // Its contents are reached instead.
  expect(screen.getByTestId('NOTE').tabIndex).toBe(-1);
});

test.each([
  ['Enter', 'button'],
  ['Enter', 'checkbox'],
  [' ', 'checkbox'],
  [' ', 'radio'],
  ['Enter', 'link'],
] as const)('the key "%s" presses a %s once, however long it is held', (key, role) => {
  render(<Press label="Choice" role={role} onPress={onPress} />);
  const control = screen.getByRole(role);
  for (const repeat of [false, true]) fireEvent.keyDown(control, { key, repeat });
  fireEvent.keyUp(control, { key });
  // jsdom does not turn a key press on a button into a click, as browsers do.
  if (role === 'button') fireEvent.click(control, { detail: 0 });
  expect(onPress).toHaveBeenCalledTimes(1);
});
