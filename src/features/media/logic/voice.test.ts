/*
 * Checks the steps between a sound and its display: bars from samples, fewer bars for a narrow
 * space, and the text of the duration.
 */
import { fitWaves } from './fitWaves';
import { compressArray, toBars, toMMSS } from './getPeaks';
import { toAudioDuration } from './toAudioDuration';

test('a sound becomes 45 bars, of which the loudest is 1', () => {
  // 100 samples are two for each bar. The last ten are left over and do not count.
  const samples = [1, 1, -3, 1, ...Array(86).fill(1), ...Array(10).fill(99)];
  // The pairs add up to 2, 4 and then 43 times 2. Divided by the highest sum, 4, they give 0.5, 1
  // and 0.5.
  expect(toBars(samples)).toEqual([0.5, 1, ...Array(43).fill(0.5)]);
  const tooFew = [7, 7];
  // Two samples give chunks of floor(2 / 45) = 0, so no sample is read and the bars stay 0.
  expect(toBars(tooFew)).toEqual(Array(45).fill(0));
});

test('long runs of equal samples are shortened to two', () => {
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
  // 59,999 ms are cut to 59 s, not rounded up to a minute.
  expect([59_999, 3_725_000, 0, Number.NaN, undefined].map(toMMSS)).toEqual(['0:59', '62:05', '0:00', '0:00', '0:00']);
  expect(() => toAudioDuration('1:02:03')).toThrow('Invalid duration format. Please use "mm:ss" or "m:ss".');
});
