/*
 * Runs `withTimeouts` around small adapters that stand for the network, with fake timers that the
 * tests move by hand. Uploads take the path on which progress restarts the time-out, while the
 * last cases send no files and depend on the elapsed time alone. Failures are passed through
 * `getError`, so the tests compare the kind of error a caller would see.
 */
import { type AxiosAdapter, AxiosError, AxiosHeaders, CanceledError, type InternalAxiosRequestConfig } from 'axios';
import { sleep } from '../helpers/sleep';
import { getError, TimeoutError } from './errors';
import { withTimeouts } from './timeouts';

const TIMEOUT = 30_000;

// Fake timers also replace `Date`, so the elapsed time that `withTimeouts` measures follows the
// advanced clock.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** An upload that sends some bytes after each of the given pauses and then gets its answer. */
const createLine =
  (...pauses: number[]): AxiosAdapter =>
  async (request) => {
    for (const pause of pauses) {
      await new Promise((resolve, reject) => {
        setTimeout(resolve, pause);
        // Without this the adapter would ignore an abort, and a stuck upload would not end when
        // its time-out fires.
        request.signal?.addEventListener?.('abort', () => reject(new CanceledError()));
      });
      // At this point the request holds the callback set by `withTimeouts`, which restarts the
      // timer and then calls the test's own.
      request.onUploadProgress?.({} as never);
    }
    return { data: { fileIds: ['a'] }, status: 200, statusText: '', headers: {}, config: request };
  };

const upload = (line: AxiosAdapter, more?: Partial<InternalAxiosRequestConfig>) => {
  const request = { data: new FormData(), headers: new AxiosHeaders(), timeout: TIMEOUT, ...more };
  // `withTimeouts` writes to the request object itself during an upload and restores it
  // afterwards, so a copy is needed for the comparison.
  const before = { ...request };
  // The handler is attached at once, so a failure while the clock is being advanced is not an
  // unhandled rejection.
  const outcome = withTimeouts(line)(request).catch(getError);
  return { outcome, request, before };
};

test('an upload has no time-out while it makes progress, and does not change its request', async () => {
  const onUploadProgress = jest.fn();
  // The pauses add up to 75 s, far over the limit of 30 s, but none of them exceeds it alone.
  const { outcome, request, before } = upload(createLine(25_000, 25_000, 25_000), { onUploadProgress });
  await jest.advanceTimersByTimeAsync(75_000);
  await expect(outcome).resolves.toMatchObject({ status: 200 });
  expect(onUploadProgress).toHaveBeenCalledTimes(3);
  expect(request).toEqual(before);
});

test('an upload without progress ends with a time-out', async () => {
  const { outcome } = upload(createLine(25_000, 60_000));
  // Progress after 25 s restarts the timer, which ends at 55 s, long before the second pause would
  // end at 85 s.
  await jest.advanceTimersByTimeAsync(25_000 + TIMEOUT);
  await expect(outcome).resolves.toBeInstanceOf(TimeoutError);
});

test('a cancelled upload ends at once, without a time-out', async () => {
  const cancel = new AbortController();
  const { outcome } = upload(createLine(25_000), { signal: cancel.signal });
  // The caller's abort does not mark the upload as stuck, so the original `CanceledError` is
  // passed on.
  cancel.abort();
  await expect(outcome).resolves.toBeInstanceOf(CanceledError);
});

// Both cases fail with the same network error. After 30,000 ms the limit is reached and it counts
// as a time-out, after 1,000 ms it stays a lost connection.
test.each([
  ['ends like a lost connection on Android, but is a time-out', TIMEOUT, TimeoutError],
  ['is no time-out when the connection was lost earlier', 1000, AxiosError],
])('a request without an answer %s', async (_, pause, Kind) => {
  const fail: AxiosAdapter = async () => {
    await sleep(pause);
    throw new AxiosError('Network Error', AxiosError.ERR_NETWORK);
  };
  const outcome = withTimeouts(fail)({ headers: new AxiosHeaders(), timeout: TIMEOUT }).catch(getError);
  await jest.advanceTimersByTimeAsync(pause);
  await expect(outcome).resolves.toBeInstanceOf(Kind);
});
