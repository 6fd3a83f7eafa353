/*
 * Runs `useLoads` against the real store with a mocked focus, and checks which loads start, for
 * which reason, and what the hook reports about them. `show` mounts the hook and records each
 * start, `change` renders it again with another focus or key, and `answer` decides how the thunk
 * ends. Answers queued with a `Once` method are used up in order, so they must be queued before
 * the step that loads; after them the default, a success, applies. The last test checks a further
 * page of `usePagedLoads`.
 */
import { useIsFocused } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react';
import { clearRecordedCalls, getRecordedCalls } from '@/platform/recordedCalls';
import { TimeoutError } from '../api/errors';
import { reset } from '../store/lifecycle';
import { createAppThunk, store } from '../store/store';
import { type LoadReason, useLoads } from './useLoads';
import { usePagedLoads } from './usePagedLoads';
import { announceReturn } from './useReturn';

jest.mock('@react-navigation/native', () => ({ useIsFocused: jest.fn() }));

const answer = jest.fn<Promise<string>, [key: string]>();
const fetchNotes = createAppThunk('probe/fetchNotes', answer);
const never = () => new Promise<string>(() => {});

beforeEach(() => {
  // The reset also drops `Once` answers that an earlier test left unused, and with them the
  // default, which is therefore set again.
  answer.mockReset().mockResolvedValue('notes');
  clearRecordedCalls();
});

async function show(initial: { key: string; isFocused: boolean }, options = {}) {
  const started: [LoadReason, string][] = [];
  const { result, rerender } = renderHook(
    ({ key, isFocused }) => {
      // Set in each render because all mounted hooks share the mock: one that renders again by
      // itself gets its own focus back.
      jest.mocked(useIsFocused).mockReturnValue(isFocused);
      const start = (reason: LoadReason) => {
        started.push([reason, key]);
        return store.dispatch(fetchNotes(key));
      };
      return useLoads(start, { key, ...options });
    },
    { initialProps: initial },
  );
  await act(async () => {});
  return { started, result, change: (next: typeof initial) => act(async () => rerender(next)) };
}

const here = { key: 'ada', isFocused: true };
const away = { ...here, isFocused: false };

test('a failed or aborted first load is repeated when the screen gets the focus again, a successful one is not', async () => {
  answer.mockRejectedValueOnce(new Error('Offline')).mockImplementationOnce(never);
  const { started, result, change } = await show(here);
  expect(result.current.isLoading).toBe(false);
  expect(getRecordedCalls().map(({ operation }) => operation)).toEqual(['notificationError']);

  await change(away);
  await change(here);
  expect(result.current.isLoading).toBe(true);
  await change(away);
  // The list can still be seen behind a sheet, and must not look empty there.
  expect(result.current.isLoading).toBe(true);

  // The first focus starts the third load, which gets the default answer. The last one finds the
  // key loaded and starts nothing, so the count stays at three.
  for (const next of [here, away, here]) await change(next);
  expect(started).toEqual(Array(3).fill(['first', 'ada']));
  expect(getRecordedCalls()).toHaveLength(1);
});

test('with `staysOnBlur` a load goes on below another screen, and is repeated at the next focus only if it has failed', async () => {
  const first = Promise.withResolvers<string>();
  answer.mockReturnValueOnce(first.promise);
  const { started, change } = await show(here, { staysOnBlur: true });
  for (const next of [away, here, away]) await change(next);
  expect(started).toHaveLength(1);
  // The failure arrives while the screen is covered, and the repeat waits for the focus.
  // `isActive` has not changed here, so `comeBack` starts it, not `enter`.
  await act(async () => first.reject(new Error('Offline')));
  for (const next of [here, away, here]) await change(next);
  expect(started).toHaveLength(2);
});

// A load that is not aborted sets `hasFailed` anew, whatever its reason. A success records the key
// as loaded, which makes it false.
test.each<[string, (result: ReturnType<typeof useLoads>) => unknown]>([
  ['a refresh', ({ refresh }) => refresh()],
  ['a return to the app', announceReturn],
])('a failure is no longer reported after %s that succeeds', async (_, loadAgain) => {
  answer.mockRejectedValueOnce(new Error('Refused'));
  const { result } = await show(here);
  expect(result.current.hasFailed).toBe(true);
  await act(async () => void loadAgain(result.current));
  expect(result.current.hasFailed).toBe(false);
});

test('a refresh that replaces the first load counts as loading and reports its failure, one of a filled list does not', async () => {
  const { promise, reject } = Promise.withResolvers<string>();
  answer.mockImplementationOnce(never).mockReturnValueOnce(promise);
  const { result } = await show(here);
  // This aborts the first load. An aborted load does not set `endedKey`, so the hook goes on
  // loading until the refresh ends.
  await act(async () => void result.current.refresh());
  expect(result.current.isLoading).toBe(true);
  await act(async () => reject(new Error('Refused')));
  expect(result.current).toMatchObject({ isLoading: false, hasFailed: true });

  await act(async () => void result.current.refresh());
  answer.mockRejectedValueOnce(new Error('Refused'));
  await act(async () => void result.current.refresh());
  expect(result.current.hasFailed).toBe(false);
});

test('a refresh that a sheet cancels is made up for when the sheet closes', async () => {
  const { started, result, change } = await show(here);
  answer.mockImplementationOnce(never);
  await act(async () => void result.current.refresh());
  // Leaving aborts the refresh, and `isBehind` stays set, so the first focus catches up. That load
  // succeeds and clears the mark, so the second focus loads nothing.
  for (const next of [away, here, away, here]) await change(next);
  expect(started.map(([reason]) => reason)).toEqual(['first', 'refresh', 'return']);
});

test('`isEachTime` loads at every focus of the screen, and `isOpen: false` prevents loads', async () => {
  const each = await show(here, { isEachTime: true });
  for (const next of [away, here, away]) await each.change(next);
  // This load runs below the other screen and marks the key as loaded. The next focus still loads,
  // because `isEachTime` clears that mark on entering, not on leaving.
  await act(async () => announceReturn());
  await each.change(here);
  expect(each.started.map(([reason]) => reason)).toEqual(['first', 'first', 'return', 'first']);
  const { started } = await show(here, { isOpen: false });
  expect(started).toEqual([]);
});

test('another key starts a new load, and the end of the previous one does not change `isLoading`', async () => {
  const first = Promise.withResolvers<string>();
  answer.mockReturnValueOnce(first.promise).mockImplementationOnce(never);
  const { started, result, change } = await show(here);
  await change({ ...here, key: 'bob' });
  await act(async () => first.resolve('notes of ada'));
  expect(result.current.isLoading).toBe(true);
  expect(started).toEqual([
    ['first', 'ada'],
    ['first', 'bob'],
  ]);
});

test('without a key nothing is loading, also after a load for another key', async () => {
  const { result, change } = await show(here);
  // The ended key is still 'ada' and differs from the empty one, so it is the check for an empty
  // key that keeps `isLoading` false.
  await change({ ...here, key: '' });
  expect(result.current.isLoading).toBe(false);
});

test('when the connection returns, only a failed or unfinished load is repeated', async () => {
  const onLine = jest.spyOn(navigator, 'onLine', 'get');
  const switchTo = (isOnline: boolean) => {
    onLine.mockReturnValue(isOnline);
    return act(async () => void window.dispatchEvent(new Event(isOnline ? 'online' : 'offline')));
  };
  const first = Promise.withResolvers<string>();
  answer.mockReturnValueOnce(first.promise);
  const { started, result } = await show(here);
  await switchTo(false);
  expect(started).toHaveLength(1);
  await act(async () => first.reject(new Error('Offline')));
  await switchTo(true);
  expect(started).toHaveLength(2);
  for (const isOnline of [false, true]) await switchTo(isOnline);
  expect(started).toHaveLength(2);
  answer.mockImplementationOnce(never);
  await act(async () => void result.current.refresh());
  // The returning connection aborts the refresh and calls `enter` before that outcome has arrived.
  // The repeat works because `load` sets `isBehind` already at its start.
  for (const isOnline of [false, true]) await switchTo(isOnline);
  expect(started.slice(2).map(([reason]) => reason)).toEqual(['refresh', 'return']);
  onLine.mockRestore();
});

test('after a return to the app a load is repeated until it succeeds or is refused, even below a sheet', async () => {
  const { started, change } = await show(here);
  const getReasons = () => started.splice(0).map(([reason]) => reason);
  // The asynchronous variant lets promises settle between timers, so a failed repeat can set the
  // timer for the next one.
  const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
  getReasons();
  jest.useFakeTimers();

  answer.mockRejectedValueOnce(new TimeoutError()).mockRejectedValueOnce(new TimeoutError());
  await act(async () => announceReturn());
  await wait(1500);
  expect(getReasons()).toEqual(['return', 'return']);
  await wait(2000);
  expect(getReasons()).toEqual(['return']);
  await wait(60_000);
  expect(getReasons()).toEqual([]);

  await change(away);
  // A plain error counts as an answer, unlike a timeout, so `catchUp` returns true and a whole
  // minute brings no repeat.
  answer.mockRejectedValueOnce(new Error('Deleted'));
  await act(async () => announceReturn());
  await wait(60_000);
  expect(getReasons()).toEqual(['return']);
  jest.useRealTimers();
});

test('a screen that opens with the data of an earlier visit loads until there is an answer', async () => {
  const seen = { key: 'seen', isFocused: true };
  await show(seen);
  answer.mockRejectedValueOnce(new TimeoutError());
  // A new hook has no loaded key and so starts with 'first'. Its timeout is followed by 'return',
  // because the store still has this key's data.
  const again = await show(seen);
  expect(again.started.map(([reason]) => reason)).toEqual(['first', 'return']);

  // The reset forgets the answered loads, so the same timeout is no longer made up for and stays
  // visible as a failure.
  await act(async () => void store.dispatch(reset()));
  answer.mockRejectedValueOnce(new TimeoutError());
  const { result } = await show(seen);
  expect(result.current.hasFailed).toBe(true);
});

test('a further page that was aborted by a sheet loads when the sheet closes', async () => {
  // One object for all renders: `useAbortedPage` compares places by identity, and a new object
  // would look like a list that has changed.
  const page = { current: 0, next: 1, previous: null };
  const { result, rerender } = renderHook(
    (isFocused) => {
      jest.mocked(useIsFocused).mockReturnValue(isFocused);
      return usePagedLoads({
        key: 'ada',
        page,
        getReach: () => ({ page, end: 'note', index: 0 }),
        pageSize: 10,
        reload: () => store.dispatch(fetchNotes('first')),
        loadPage: () => store.dispatch(fetchNotes('further')),
      });
    },
    { initialProps: true },
  );
  await act(async () => {});
  answer.mockImplementationOnce(never);
  await act(async () => void result.current.next());
  for (const isFocused of [false, true, false, true]) await act(async () => rerender(isFocused));
  expect(answer.mock.calls.map(([load]) => load)).toEqual(['first', 'further', 'further']);
});
