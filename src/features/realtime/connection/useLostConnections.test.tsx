import { renderHook } from '@testing-library/react';
import type { Channel } from 'pusher-js';
import { useLostConnections } from './useLostConnections';
import { PusherContext } from './usePusher';

const dropClient = jest.fn();
const getChannel = () => ({ bind: jest.fn(), unbind: jest.fn(), subscribed: false, subscriptionPending: false });

function refuseAccess() {
  const channel = getChannel();
  const hook = renderHook((current) => useLostConnections(current as unknown as Channel), {
    initialProps: channel,
    wrapper: ({ children }) => <PusherContext value={{ dropClient }}>{children}</PusherContext>,
  });
  channel.bind.mock.calls[0]?.[1]({ type: 'AuthError' });
  return { channel, hook };
}

beforeEach(() => {
  jest.useFakeTimers();
  dropClient.mockClear();
});
afterEach(() => {
  jest.useRealTimers();
});

test.each([
  ['is replaced', {}, 1],
  ['is kept if it has connected again by itself', { subscribed: true }, 0],
  ['is kept while it is connecting again', { subscriptionPending: true }, 0],
])('a client that was refused access to the channel %s', async (_, later, drops) => {
  const { channel } = refuseAccess();
  Object.assign(channel, later);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(dropClient).toHaveBeenCalledTimes(drops);
});

test('a client is kept if it has joined the channel of another workspace meanwhile', async () => {
  const { hook } = refuseAccess();
  hook.rerender({ ...getChannel(), subscribed: true });
  await jest.advanceTimersByTimeAsync(10_000);
  expect(dropClient).not.toHaveBeenCalled();
});
