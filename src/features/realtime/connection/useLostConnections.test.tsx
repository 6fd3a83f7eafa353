/*
 * Checks that a refused client is dropped only if its channel has not recovered by the end of the
 * wait. The context holds no client, so the connection state plays no part.
 */
import { renderHook } from '@testing-library/react';
import type { Channel } from 'pusher-js';
import { useLostConnections } from './useLostConnections';
import { PusherContext } from './usePusher';

beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => {
  jest.useRealTimers();
});

test.each([
  ['is replaced', {}, 1],
  ['is kept if it has connected again by itself', { subscribed: true }, 0],
  ['is kept while it is connecting again', { subscriptionPending: true }, 0],
])('a client that was refused access to the channel %s', async (_, later, drops) => {
  const dropClient = jest.fn();
  const channel = { bind: jest.fn(), unbind: jest.fn(), subscribed: false, subscriptionPending: false };
  renderHook(() => useLostConnections(channel as unknown as Channel), {
    wrapper: ({ children }) => <PusherContext value={{ dropClient }}>{children}</PusherContext>,
  });
  // The second argument of the first `bind` is the listener for subscription errors.
  channel.bind.mock.calls[0]?.[1]({ type: 'AuthError' });
  // Changed during the 5 s wait, because the hook reads these fields only afterwards.
  Object.assign(channel, later);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(dropClient).toHaveBeenCalledTimes(drops);
});
