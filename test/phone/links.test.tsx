import { DeviceEventEmitter, Linking } from 'react-native';
import { addUrlListener, getInitialUrl } from '@/platform/links';

test('no address opens again after a crash, but one that has arrived meanwhile does', async () => {
  const latest = jest.spyOn(Linking, 'getInitialURL').mockResolvedValue('https://example.com/inbox/1');
  expect(await getInitialUrl()).toBe('https://example.com/inbox/1');
  expect(await getInitialUrl()).toBeNull();

  const stop = addUrlListener(jest.fn());
  DeviceEventEmitter.emit('url', { url: 'https://example.com/inbox/2' });
  stop();
  // Android returns the latest address, iOS the one with which the app has started.
  for (const number of [2, 1]) {
    latest.mockResolvedValue(`https://example.com/inbox/${number}`);
    expect(await getInitialUrl()).toBeNull();
  }
  latest.mockResolvedValue('https://example.com/inbox/3');
  expect(await getInitialUrl()).toBe('https://example.com/inbox/3');
});
