/*
 * Uses fake timers to run through the pauses between attempts, collecting each key the hook gives.
 */
import { act, renderHook } from '@testing-library/react';
import { useAttempts } from './useAttempts';

test('a picture that does not load is asked for again, but not without end', () => {
  jest.useFakeTimers();
  const { result, rerender } = renderHook(useAttempts, { initialProps: 'first' });
  const keys = new Set<number>();
  for (let failures = 0; failures < 10; failures++) {
    keys.add(result.current.key);
    act(() => result.current.onError());
    act(() => jest.advanceTimersByTime(1000));
    // One second is shorter than the shortest pause, so the key must still be an old one.
    expect(keys).toContain(result.current.key);
    act(() => jest.advanceTimersByTime(300_000));
  }
  // Keys 0 to 5: the first load and five further attempts.
  expect(keys.size).toBe(6);

  rerender('next');
  act(() => result.current.onError());
  act(() => jest.advanceTimersByTime(2000));
  expect(result.current.key).toBe(1);
  jest.useRealTimers();
});
