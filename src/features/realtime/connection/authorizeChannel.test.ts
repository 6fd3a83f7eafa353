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

test('a line that ends every connection at once does not join the channels each time', async () => {
  const send = jest.spyOn(globalThis, 'fetch').mockImplementation(never);
  const join = (socketId: string, channelName: string) => void authorizeChannel({ socketId, channelName }, jest.fn());
  jest.useFakeTimers();
  await jest.advanceTimersByTimeAsync(3_600_000);
  const asked: number[] = [];
  for (let second = 0; second < 12; second++) {
    join(`2.${second}`, 'private-user-a');
    await jest.advanceTimersByTimeAsync(1000);
    asked.push(send.mock.calls.length);
  }
  expect([asked.at(0), asked.at(-1)]).toEqual([1, 1]);

  // The last connection lasts. A channel that it joins later does not wait again.
  await jest.advanceTimersByTimeAsync(5000);
  expect(send).toHaveBeenCalledTimes(2);
  join('2.11', 'private-user-b');
  await jest.advanceTimersByTimeAsync(0);
  expect(send).toHaveBeenCalledTimes(3);
  jest.useRealTimers();
  send.mockRestore();
});
