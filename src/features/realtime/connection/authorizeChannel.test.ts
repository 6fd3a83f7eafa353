/*
 * Checks when a channel asks for access, how often it asks again and which answers reach the
 * client. The tests share the module's state: the latest socket and the time of the last immediate
 * join carry over from one to the next. So their order matters, and a new socket id stands for a
 * new connection.
 */
import { waitFor } from '@testing-library/react';
import { beginWithPlatform, platform } from '@/core/api/testing/platform';
import { authorizeChannel } from './authorizeChannel';

beginWithPlatform();

test('a session that was ended elsewhere ends here too, even if nothing but the live connection asks for access', async () => {
  // The next tests use fake clocks, which start at 0. By the real clock this connection would lie in their future.
  const clock = jest.spyOn(performance, 'now').mockReturnValue(0);
  // An expired token alone would be renewed. With the refresh tokens revoked too, the renewal
  // fails and the stored identity has to go.
  platform.control.expireTokens();
  platform.control.revokeRefreshTokens();
  await authorizeChannel({ socketId: '0.1', channelName: 'private-user-a' }, jest.fn());
  await waitFor(() => expect(localStorage.getItem('corvaline.identity')).toBeNull());
  clock.mockRestore();
  await platform.signIn();
});

const never = () => new Promise<never>(() => {});

test.each([
  ['is never answered', never],
  ['gets an answer without an end', async () => Object.assign(new Response(), { json: never })],
])('a request that %s fails in time, so that the app can connect again', async (_, answer) => {
  const send = jest.spyOn(globalThis, 'fetch').mockImplementation(answer);
  jest.useFakeTimers();
  const answered = jest.fn();
  void authorizeChannel({ socketId: '1.1', channelName: 'private-user-a' }, answered);
  // Covers the longest path: 2 s of probation, 30 s until the first limit, 3 s of pause and 30 s
  // for the second try make 65 s.
  await jest.advanceTimersByTimeAsync(70_000);
  jest.useRealTimers();
  send.mockRestore();
  expect(answered).toHaveBeenCalledWith(expect.objectContaining({ name: 'NoAnswerError' }), null);
});

test('a line that ends every connection at once does not join the channels each time', async () => {
  const send = jest.spyOn(globalThis, 'fetch').mockImplementation(never);
  jest.useFakeTimers();
  await jest.advanceTimersByTimeAsync(60_000);
  const counts: number[] = [];
  const join = async (socketId: string, channelName: string, wait = 1000) => {
    void authorizeChannel({ socketId, channelName }, jest.fn());
    await jest.advanceTimersByTimeAsync(wait);
    counts.push(send.mock.calls.length);
  };
  // The first connection comes 60 s after the last immediate join and asks at once. The other
  // eleven follow within 15 s of it and are replaced after 1 s, before their 2 s of probation end,
  // so the count stays at 1.
  for (let second = 0; second < 12; second++) await join(`2.${second}`, 'private-user-a');
  await join('lasting', 'private-user-a', 5000);
  // Only new connections have to wait.
  await join('lasting', 'private-user-b');
  jest.useRealTimers();
  send.mockRestore();
  expect(counts).toEqual([...Array(12).fill(1), 2, 3]);
});

test('an answer for a connection that has been replaced does not reach the client', async () => {
  const request = Promise.withResolvers<Response>();
  const send = jest.spyOn(globalThis, 'fetch').mockImplementation(() => request.promise);
  jest.useFakeTimers();
  const answered = jest.fn();
  const joining = authorizeChannel({ socketId: '3.1', channelName: 'private-user-a' }, answered);
  // Longer than the probation, so the request is already under way when the next connection
  // replaces this one.
  await jest.advanceTimersByTimeAsync(5000);
  void authorizeChannel({ socketId: '3.2', channelName: 'private-user-a' }, jest.fn());
  request.reject(new Error('The line is lost'));
  await joining;
  jest.useRealTimers();
  send.mockRestore();
  expect(answered).not.toHaveBeenCalled();
});

test.each([
  ['a lost request', async () => Promise.reject(new TypeError('Failed to fetch'))],
  ['a short failure of the server', async () => new Response('', { status: 503 })],
])('a channel is joined in spite of %s, as the client would not ask for it again', async (reason, fail) => {
  const access = { auth: 'key:signature' };
  // Creates a new response for each call, since a body can be read only once.
  const send = jest.spyOn(globalThis, 'fetch').mockImplementation(async () => Response.json(access));
  send.mockImplementationOnce(fail);
  jest.useFakeTimers();
  const answered = jest.fn();
  void authorizeChannel({ socketId: reason, channelName: 'presence-lobby-a' }, answered);
  // Enough for 2 s of probation and 3 s before the second try.
  await jest.advanceTimersByTimeAsync(10_000);
  jest.useRealTimers();
  send.mockRestore();
  expect(answered.mock.calls).toEqual([[null, access]]);
});
