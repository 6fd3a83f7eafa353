import { addNetworkListener, getNetworkState } from './network';
import type { NetworkState } from './network.types';

function goOnline(isOnline: boolean): void {
  jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(isOnline);
  window.dispatchEvent(new Event(isOnline ? 'online' : 'offline'));
}

test('losing and finding the connection is heard, and known when asked', async () => {
  const heard: NetworkState[] = [];
  const remove = addNetworkListener((state) => heard.push(state));
  await getNetworkState();
  goOnline(false);
  expect(heard.at(-1)).toEqual({ isConnected: false, isInternetReachable: false });
  expect(await getNetworkState()).toEqual({ isConnected: false, isInternetReachable: false });
  goOnline(true);
  expect(heard.at(-1)).toEqual({ isConnected: true, isInternetReachable: true });
  remove();
});
