import { beforeDrawing } from './drawing';

test('after a long rendering the next one waits, and is prepared in the frame before it', () => {
  jest.useFakeTimers();
  let now = 0;
  jest.spyOn(performance, 'now').mockImplementation(() => now);
  const done: string[] = [];
  beforeDrawing(() => {
    now = 100;
    beforeDrawing(
      () => done.push('drawn'),
      () => done.push('prepared'),
    );
  });
  jest.advanceTimersByTime(300);
  expect(done).toEqual([]);
  jest.advanceTimersToNextTimer(2);
  expect(done).toEqual(['prepared']);
  jest.advanceTimersToNextFrame();
  expect(done).toEqual(['prepared', 'drawn']);
  jest.useRealTimers();
});
