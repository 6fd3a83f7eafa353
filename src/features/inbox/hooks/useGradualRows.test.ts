import { act, renderHook } from '@testing-library/react';
import { beforeDrawing } from '@/core/store/drawing';
import { useGradualRows } from './useGradualRows';

const toRows = (ids: string) => Array.from(ids, (id) => ({ id }));

test('in a rush of live events, new rows arrive a few at a time, the topmost first', () => {
  jest.useFakeTimers();
  let now = 1000;
  jest.spyOn(performance, 'now').mockImplementation(() => now);
  const seen: string[] = [];
  const { rerender } = renderHook(
    ({ rows, list }) => {
      const ids = useGradualRows(rows, list).map(({ id }) => id);
      if (ids.join('') !== seen.at(-1)) seen.push(ids.join(''));
    },
    { initialProps: { rows: toRows('abcdef'), list: 'open' } },
  );
  const show = (ids: string, list = 'open') => {
    seen.length = 0;
    rerender({ rows: toRows(ids), list });
    act(() => jest.advanceTimersByTime(1000));
    return seen;
  };

  expect(show('12345abcdef')).toEqual(['12345abcdef']);

  // A rendering that takes long: from now on the screen counts as busy.
  beforeDrawing(() => {
    now += 100;
  });
  jest.advanceTimersByTime(100);
  expect(show('67a8912345bcdef')).toEqual(['67a12345bcdef', '67a8912345bcdef']);
  // After a refresh that has replaced most rows, the few others would leave the screen half empty.
  expect(show('ghijklmnopqr67a')).toEqual(['ghijklmnopqr67a']);
  expect(show('vwxyz', 'done')).toEqual(['vwxyz']);
  jest.useRealTimers();
});
