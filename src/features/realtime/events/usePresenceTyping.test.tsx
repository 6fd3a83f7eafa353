/*
 * Checks how `usePresenceTyping` corrects typing events before they reach the store. The tests
 * call the bound listener directly and then ask the store who is typing. They share that store, so
 * each uses a conversation of its own.
 */
import { renderHook } from '@testing-library/react';
import type { Channel } from 'pusher-js';
import { store } from '@/core/store/store';
import { updateMember } from '@/core/store/team/team';
import { getConversationTypingMembers, refreshTypingUsers, type TypingEvent } from '@/core/store/typing/typing';
import { usePresenceTyping } from './usePresenceTyping';

const HOUR = 3_600_000;

afterEach(() => {
  jest.useRealTimers();
});

function listen() {
  const channel = { bind: jest.fn(), unbind: jest.fn() };
  renderHook(() => usePresenceTyping({ channel: channel as unknown as Channel }));
  // The hook binds a single event, so the first `bind` call is the right one, and its second
  // argument is the listener.
  return (event: TypingEvent) => channel.bind.mock.calls[0]?.[1](event);
}

test.each([
  ['slow', -HOUR],
  ['fast', HOUR],
])('a colleague whose clock is %s is shown as typing for some seconds', async (_, error) => {
  // Also freezes `Date`, so the time moves only in `countAfter`.
  jest.useFakeTimers();
  const hear = listen();
  const sentAt = new Date(Date.now() + error).toISOString();
  await hear({ conversationId: 'a', userId: 'ada', type: 'CHAT', sentAt });
  // The steps add up: after 2 seconds and another 8, the second count is taken 10 seconds after
  // the event.
  const countAfter = async (seconds: number) => {
    jest.advanceTimersByTime(seconds * 1000);
    await store.dispatch(refreshTypingUsers());
    return getConversationTypingMembers(store.getState(), 'a').length;
  };
  expect([await countAfter(2), await countAfter(8)]).toEqual([1, 0]);
});

test('a colleague who changes from a note to a message is shown once', async () => {
  // Makes both ids known as those of one member, so that the hook can map 'global-bob' to 'bob'.
  store.dispatch(updateMember({ id: 'bob', globalId: 'global-bob' }));
  const hear = listen();
  // The empty time does no harm, since the hook replaces `sentAt` with its own.
  const event = { conversationId: 'b', sentAt: '' };
  await hear({ ...event, userId: 'bob', type: 'NOTE' });
  await hear({ ...event, userId: 'global-bob', type: 'CHAT' });
  expect(getConversationTypingMembers(store.getState(), 'b')).toMatchObject([{ id: 'bob', type: 'CHAT' }]);
});
