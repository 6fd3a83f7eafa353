import { act, renderHook } from '@testing-library/react';
import { reset } from '@/core/store/lifecycle';
import { store } from '@/core/store/store';
import { updateMembers } from '@/core/store/team/team';
import { withStore } from '../../../../test/withStore';
import { getConversationTypingMembers, refreshTypingUsers, setUsers, type TypingEvent, useTypingUsers } from './typing';

const typing = (userId: string, conversationId: string, secondsAgo: number, type: TypingEvent['type'] = 'CHAT') => ({
  userId,
  conversationId,
  type,
  sentAt: new Date(Date.now() - secondsAgo * 1000).toISOString(),
});
const getNames = (conversationId: string) =>
  getConversationTypingMembers(store.getState(), conversationId).map((one) => `${one.firstName} ${one.type}`);

afterEach(() => {
  jest.useRealTimers();
});

test('a member types in one place at a time, is found by both ids, and stops after some seconds', async () => {
  await store.dispatch(reset());
  store.dispatch(
    updateMembers([
      { id: 'ada', globalId: 'global-ada', firstName: 'Ada' },
      { id: 'bob', globalId: 'global-bob', firstName: 'Bob' },
    ]),
  );
  store.dispatch(setUsers([typing('ada', 'a', 7, 'NOTE'), typing('global-bob', 'a', 5)]));
  expect(getNames('a')).toEqual(['Bob CHAT', 'Ada NOTE']);
  store.dispatch(setUsers([typing('ada', 'b', 1), typing('global-bob', 'a', 8)]));
  expect([getNames('a'), getNames('b')]).toEqual([[], ['Ada CHAT']]);
  await store.dispatch(refreshTypingUsers());
  expect(store.getState().typing.users.ids).toEqual(['ada']);
});

test('a member who has stopped typing is removed although others go on', async () => {
  jest.useFakeTimers();
  await store.dispatch(reset());
  const { result } = renderHook(() => useTypingUsers('a'), withStore);
  act(() => void store.dispatch(setUsers([typing('ada', 'a', 0)])));
  for (let second = 0; second < 12; second += 1) {
    act(() => void store.dispatch(setUsers([typing(second % 2 ? 'eve' : 'bob', 'a', 0)])));
    await act(() => jest.advanceTimersByTimeAsync(1000));
  }
  expect(result.current.map(({ userId }) => userId)).toEqual(['eve', 'bob']);
  expect(store.getState().typing.users.ids).not.toContain('ada');
  // No further event arrives.
  await act(() => jest.advanceTimersByTimeAsync(12_000));
  expect(result.current).toEqual([]);
});
