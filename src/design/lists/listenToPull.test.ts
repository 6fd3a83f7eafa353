/*
 * Simulates wheel turns on a list inside a box and follows whether the refresh button is wanted.
 */
import { listenToPull } from './listenToPull';

test('the refresh button appears for a wheel that pulls at the top, but not when a turn leads back there', () => {
  // The fake clock also drives `Date.now`, by which a pause of over 300 ms starts a new turn.
  jest.useFakeTimers();
  const box = document.createElement('div');
  const list = box.appendChild(document.createElement('div'));
  let isShown = false;
  const onHint = (isNow: boolean) => {
    isShown = isNow;
  };
  const end = listenToPull(box, { onPull: jest.fn(), onRelease: jest.fn(), onHint });
  const turn = (deltaY: number, scrollTop: number) => {
    list.scrollTop = scrollTop;
    // The listener is on the box, so the event has to bubble up from the list.
    list.dispatchEvent(new WheelEvent('wheel', { deltaY, bubbles: true }));
    return isShown;
  };

  expect(turn(-100, 80)).toBe(false);
  expect(turn(-100, 0)).toBe(false);
  jest.advanceTimersByTime(500);
  expect(turn(-100, 0)).toBe(true);
  expect(turn(100, 0)).toBe(false);
  jest.advanceTimersByTime(500);
  expect(turn(-100, 0)).toBe(true);
  // It would cover the first row for ever.
  jest.advanceTimersByTime(5000);
  expect(isShown).toBe(false);
  end();
  jest.useRealTimers();
});
