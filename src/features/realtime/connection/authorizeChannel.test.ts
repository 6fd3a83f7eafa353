import { beginWithPlatform } from '@/core/api/testing/platform';
import { authorizeChannel } from './authorizeChannel';

beginWithPlatform();

test('a request that is never answered fails in the end, so that the app can connect again', async () => {
  const send = jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => {}));
  jest.useFakeTimers();
  const answered = jest.fn();
  void authorizeChannel({ socketId: '1.1', channelName: 'private-user-a' }, answered);
  await jest.advanceTimersByTimeAsync(60_000);
  jest.useRealTimers();
  send.mockRestore();
  expect(answered).toHaveBeenCalledWith(expect.objectContaining({ name: 'NoAnswerError' }), null);
});
