import { fireEvent, render, screen } from '@testing-library/react';
import { Press } from './Press';

const onPress = jest.fn();
beforeEach(() => onPress.mockClear());

test('dragging with the mouse is not a press', () => {
  render(<Press label="Row" onPress={onPress} />);
  const row = screen.getByRole('button');
  for (const moved of [3, 60]) {
    fireEvent.mouseDown(row, { button: 0, buttons: 1, clientX: 10, clientY: 10 });
    fireEvent.mouseUp(row, { clientX: 10, clientY: 10 + moved });
    fireEvent.click(row, { clientX: 10, clientY: 10 + moved });
  }
  expect(onPress).toHaveBeenCalledTimes(1);
});

test.each([
  ['Enter', 'button'],
  ['Enter', 'checkbox'],
  [' ', 'checkbox'],
  [' ', 'radio'],
  ['Enter', 'link'],
] as const)('the key "%s" presses a %s', (key, role) => {
  render(<Press label="Choice" role={role} onPress={onPress} />);
  const control = screen.getByRole(role);
  fireEvent.keyDown(control, { key });
  fireEvent.keyUp(control, { key });
  // jsdom does not turn a key press on a button into a click, as browsers do.
  if (role === 'button') fireEvent.click(control, { detail: 0 });
  expect(onPress).toHaveBeenCalledTimes(1);
});
