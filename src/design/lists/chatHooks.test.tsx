/*
 * Checks the helpers that track what a user has seen in a chat and that scroll to an entry. The
 * hooks run through `renderHook` and keep their state between renders, so the steps within such a
 * test build on each other and their order matters. `getPassed` and `findTarget` keep no state and
 * get tables of cases instead.
 */
import { act, renderHook } from '@testing-library/react';
import type { ChatListHandle } from './chatListHandle';
import { getPassed } from './getPassed';
import { useLastUnreadMessageId } from './useLastUnreadMessageId';
import { findTarget, useScrollToMessageHandlers } from './useScrollToMessageHandlers';
import { useUnseenMessages } from './useUnseenMessages';
import { useViewableItems } from './useViewableItems';

afterEach(() => {
  jest.useRealTimers();
});

test('the "new" divider stays at the oldest message that was unread first', () => {
  const { result, rerender } = renderHook(({ unread }) => useLastUnreadMessageId(unread), {
    initialProps: { unread: [] as string[] },
  });
  expect(result.current.id).toBeUndefined();
  // The id is set only once: `a` is last in the newest-first list, and neither the empty list nor
  // `d` replaces it.
  for (const unread of [['c', 'b', 'a'], [], ['d']]) {
    rerender({ unread });
    expect(result.current.id).toBe('a');
  }
  act(() => result.current.markAsRead('c'));
  act(() => result.current.markAsRead('c'));
  expect(result.current.read).toEqual(['c']);
});

test('messages below the visible part are unseen, and those once seen never count again', () => {
  const keys = ['c', 'b', 'a', 'old'];
  const atEnd = { keys, unread: ['b', 'a'], visible: ['b', 'a'], isFar: false };
  const { result, rerender } = renderHook(useUnseenMessages, { initialProps: atEnd });
  expect(result.current).toMatchObject({ firstUnreadId: 'a', unseenCount: 0 });
  // `old` is at index 3, so `c` counts as below it and stays unseen, while `b` and `a` were
  // already marked as read at the newest end.
  rerender({ keys, unread: ['c'], visible: ['old'], isFar: true });
  expect(result.current.unseenCount).toBe(1);
  // By now the platform counts "c" as read.
  rerender({ keys: ['d', ...keys], unread: ['d'], visible: ['old'], isFar: true });
  expect(result.current.unseenCount).toBe(2);
});

// "gone" is unread but has no row, for example because it was deleted.
test.each([
  { visible: ['b', 'a'], passed: ['b', 'a', 'gone'] },
  { visible: ['c', 'b'], passed: ['c', 'b', 'a', 'gone'] },
  { visible: [], passed: [] },
])('with $visible visible, the user has seen $passed', ({ visible, passed }) => {
  // With `c` and `b` visible, the lowest visible index is 1, so just `d` is below. `gone` is not
  // among the keys and thus can't be below.
  expect(getPassed(['d', 'c', 'b', 'a'], ['d', 'c', 'b', 'a', 'gone'], visible)).toEqual(passed);
});

test('visible rows are reported after scrolling has stopped, and only if they have changed', () => {
  jest.useFakeTimers();
  const { result } = renderHook(() => useViewableItems());
  const show = (...keys: string[]) =>
    result.current.onViewableItemsChanged({ viewableItems: keys.map((key) => ({ key })) });
  const wait = (time: number) => act(() => jest.advanceTimersByTime(time));

  show('a', 'b');
  wait(200);
  show('b', 'c');
  wait(200);
  // The second report restarted the 250 ms at 200, so at 400 nothing is shown yet, and at 450 only
  // the second report is.
  expect(result.current.visible).toEqual([]);
  wait(50);
  const { visible } = result.current;
  expect(visible).toEqual(['b', 'c']);
  show('b', 'c');
  wait(250);
  expect(result.current.visible).toBe(visible);
});

/**
 * The divider shares its id with the message, so the search has to skip it to give 1 instead of 0
 * for `m`.
 */
const rows = [
  { timelineType: 'DIVIDER', id: 'm' },
  { timelineType: 'MESSAGE', id: 'm', attachments: [{ id: 'f' }] },
  { timelineType: 'NOTE', noteId: 'n' },
];
test.each([
  [{ messageId: 'm' }, 1],
  [{ messageId: 'n' }, 2],
  [{ attachmentId: 'f' }, 1],
  [{ messageId: 'x' }, -1],
  [{}, -1],
])('finds the row for %j', (target, index) => {
  expect(findTarget(rows, target)).toBe(index);
});

test('a found message stays in the middle while older rows load, but not if the user then scrolls away from it', () => {
  const scrollToIndex = jest.fn();
  const ref = { current: { scrollToIndex } as unknown as ChatListHandle };
  const older = { timelineType: 'MESSAGE', id: 'older' };
  const { rerender } = renderHook((data: object[]) => useScrollToMessageHandlers({ ref, data, messageId: 'm' }), {
    initialProps: [] as object[],
  });
  rerender(rows);
  rerender([older, ...rows]);
  // Scrolling renders the chat again, with a new array of the same rows.
  rerender([older, ...rows]);
  // The index goes from -1 to 1 to 2, and the last render leaves it at 2, so the effect does not
  // run again.
  expect(scrollToIndex.mock.calls).toEqual([
    [{ index: 1, animated: true, viewPosition: 0.5 }],
    [{ index: 2, animated: false, viewPosition: 0.5 }],
  ]);
});
