/*
 * Checks that `loadPatiently` repeats a load only for errors that mean the code was out of reach.
 */
import { loadPatiently } from './loadPatiently';

const offline = Object.assign(new Error('Loading module failed'), { name: 'AsyncRequireError' });

test('code is loaded again after a network error, but not after others', async () => {
  jest.useFakeTimers();
  const load = jest
    .fn(async () => 'code')
    .mockRejectedValueOnce(offline)
    .mockRejectedValueOnce(offline);
  const loaded = loadPatiently(load);
  // Two failures cost two pauses of 2000 ms, so the third attempt succeeds well within this time.
  await jest.advanceTimersByTimeAsync(10_000);
  expect(await loaded).toBe('code');
  jest.useRealTimers();
  const broken = new TypeError('undefined is no function');
  await expect(loadPatiently(() => Promise.reject(broken))).rejects.toBe(broken);
});
