import { beginWithPlatform } from '@/core/api/testing/platform';
import { authorizeChannel } from './authorizeChannel';

beginWithPlatform();

const never = () => new Promise<never>(() => {});

test.each([
  ['is never answered', never],
  ['gets an answer without an end', async () => Object.assign(new Response(), { json: never })],
])('a request that %s fails in time, so that the app can connect again', async (_, answer) => {
  const send = jest.spyOn(globalThis, 'fetch').mockImplementation(answer);
  jest.useFakeTimers();
  const answered = jest.fn();
  void authorizeChannel({ socketId: '1.1', channelName: 'private-user-a' }, answered);
  await jest.advanceTimersByTimeAsync(60_000);
  jest.useRealTimers();
  send.mockRestore();
  expect(answered).toHaveBeenCalledWith(expect.objectContaining({ name: 'NoAnswerError' }), null);
});
