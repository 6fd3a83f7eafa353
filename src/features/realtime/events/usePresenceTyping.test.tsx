import { renderHook } from '@testing-library/react';
import type { Channel } from 'pusher-js';
import { createElement, type PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { store } from '@/core/store/store';
import { getConversationTypingMembers, refreshTypingUsers } from '@/core/store/typing/typing';
import { usePresenceTyping } from './usePresenceTyping';

const HOUR = 3_600_000;

afterEach(() => {
  jest.useRealTimers();
});

test.each([
  ['slow', -HOUR],
  ['fast', HOUR],
])('a colleague whose clock is %s is shown as typing for some seconds', async (_, error) => {
  jest.useFakeTimers();
  const channel = { bind: jest.fn(), unbind: jest.fn() };
  const wrapper = ({ children }: PropsWithChildren) => createElement(Provider, { store, children });
  renderHook(() => usePresenceTyping({ channel: channel as unknown as Channel }), { wrapper });
  const sentAt = new Date(Date.now() + error).toISOString();
  await channel.bind.mock.calls[0]?.[1]({ conversationId: 'a', userId: 'ada', type: 'CHAT', sentAt });
  const countAfter = async (seconds: number) => {
    jest.advanceTimersByTime(seconds * 1000);
    await store.dispatch(refreshTypingUsers());
    return getConversationTypingMembers(store.getState(), 'a').length;
  };
  expect([await countAfter(2), await countAfter(8)]).toEqual([1, 0]);
});
