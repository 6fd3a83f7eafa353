/*
 * Checks how the browser version of `LinkText` tells a click, a selection and a long touch apart.
 * Each test sends the raw mouse or touch events in the order of a real browser and then looks at
 * the two mocks or at whether the browser's menu was prevented.
 */
import { createEvent, fireEvent, render, screen } from '@testing-library/react';
import { LinkText } from './LinkText';

const onPress = jest.fn();
const onLongPress = jest.fn();

// The fake clock must be in place before a press starts, because the press sets the timer for the
// long press.
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  render(<LinkText text="https://tannhof.example/4711" onPress={onPress} onLongPress={onLongPress} />);
});
afterEach(() => {
  jest.useRealTimers();
  getSelection()?.removeAllRanges();
});

/**
 * Selects the first five characters, "https", and sends the event itself, so that it arrives
 * exactly at this point of the press.
 */
function selectWord({ firstChild }: HTMLElement) {
  if (firstChild) getSelection()?.setBaseAndExtent(firstChild, 0, firstChild, 5);
  fireEvent(document, new Event('selectionchange'));
}

test('selecting a part of an address with the mouse does not open it, the next click does', () => {
  const link = screen.getByRole('link');
  const click = (duringPress = () => {}) => {
    fireEvent.mouseDown(link, { button: 0, buttons: 1 });
    duringPress();
    fireEvent.mouseUp(link);
    fireEvent.click(link);
  };
  // The selection ends the press, yet a click still follows the release. The component has to
  // ignore that one, and the next press has to clear this state again.
  click(() => selectWord(link));
  expect(onPress).not.toHaveBeenCalled();
  click();
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('a long touch opens the menu though the browser has already selected the word and asks for its own menu', () => {
  const link = screen.getByRole('link');
  const touch = { identifier: 0, target: link, pageX: 10, pageY: 10 };
  fireEvent.touchStart(link, { touches: [touch], changedTouches: [touch] });
  // 400 ms is short of the limit of 500, so the selection and the menu arrive while the press is
  // undecided. The 100 ms below complete it.
  jest.advanceTimersByTime(400);
  selectWord(link);
  const itsMenu = createEvent.contextMenu(link);
  fireEvent(link, itsMenu);
  expect(itsMenu.defaultPrevented).toBe(true);
  jest.advanceTimersByTime(100);
  expect(onLongPress).toHaveBeenCalledTimes(1);

  // Once the finger is lifted, a right click must get the browser's menu again.
  fireEvent.touchEnd(link, { touches: [], changedTouches: [touch] });
  const rightClick = createEvent.contextMenu(link);
  fireEvent(link, rightClick);
  expect(rightClick.defaultPrevented).toBe(false);
});
