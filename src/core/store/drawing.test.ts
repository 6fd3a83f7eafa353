/*
 * Steps a fake clock through two renderings planned with `beforeDrawing`, and checks how long the
 * second one rests and in which frames it runs.
 */
import { beforeDrawing } from './drawing';

let now = 0;

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(performance, 'now').mockImplementation(() => now);
});

// The rest is three times the duration, so 3 * 100 = 300, but it is cut to 3000 after the hour.
test.each([
  ['a long rendering', 100, 300],
  ['a rendering during which the phone was suspended', 3_600_000, 3000],
])('after %s the next one waits, and is prepared in the frame before it', (_, duration, rest) => {
  const done: string[] = [];
  beforeDrawing(() => {
    now += duration;
    beforeDrawing(
      () => done.push('drawn'),
      () => done.push('prepared'),
    );
  });
  jest.advanceTimersByTime(rest);
  expect(done).toEqual([]);
  jest.advanceTimersByTime(30);
  expect(done).toEqual(['prepared']);
  jest.advanceTimersToNextFrame();
  expect(done).toEqual(['prepared', 'drawn']);
  // Runs the timer of the last `draw`, which resets `isPlanned`. Otherwise the next case, which
  // shares the module, would plan nothing.
  jest.runAllTimers();
});
