import { fitWaves } from './fitWaves';
import { compressArray, toBars, toMMSS } from './getPeaks';
import { toAudioDuration } from './toAudioDuration';

test('a sound becomes 45 bars, of which the loudest is 1', () => {
  const samples = Array(100).fill(1);
  samples[2] = -3;
  const bars = toBars([...samples.slice(0, 90), ...Array(10).fill(99)]);
  expect(bars).toHaveLength(45);
  expect(bars.slice(0, 3)).toEqual([0.5, 1, 0.5]);
  expect(bars.at(-1)).toBe(0.5);
  expect(toBars([7, 7])).toEqual(Array(45).fill(0));
  expect(compressArray([0, 0, 0, 0, 5, 5, 3])).toEqual([0, 0, 5, 5, 3]);
});

test('bars that do not fit are joined with their neighbours, and the last one stays at the end', () => {
  expect(fitWaves([0, 0, 0, 0.5, 1], 2)).toEqual([0, 0.5]);
  expect(fitWaves([0, 1], 5)).toEqual([0, 1]);
});

test.each([
  ['05:07', '5:07'],
  ['0:5', '0:05'],
  ['1:60', '0:00'],
  ['-1:10', '0:00'],
  ['a:b', '0:00'],
])('the length %s is shown as %s', (text, shown) => {
  expect(toAudioDuration(text)).toBe(shown);
});

test('a duration above an hour is shown in minutes, and a text of another form is an error', () => {
  expect([59_999, 3_725_000, 0, Number.NaN, undefined].map(toMMSS)).toEqual(['0:59', '62:05', '0:00', '0:00', '0:00']);
  expect(() => toAudioDuration('1:02:03')).toThrow('Invalid duration format. Please use "mm:ss" or "m:ss".');
});
