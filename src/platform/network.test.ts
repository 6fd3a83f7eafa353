/*
 * Fakes the browser's connection state to check that listeners and direct reads agree, and that a
 * removed listener hears nothing more.
 */
import { addNetworkListener, getNetworkState } from './network';
import type { NetworkState } from './network.types';

function goOnline(isOnline: boolean): void {
  // Change the value before sending the event: the listener reads `navigator.onLine` again and
  // takes nothing from the event itself.
  jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(isOnline);
  window.dispatchEvent(new Event(isOnline ? 'online' : 'offline'));
}

test('changes of the connection are reported to listeners, and the state can be read', async () => {
  const heard: NetworkState[] = [];
  const remove = addNetworkListener((state) => heard.push(state));
  goOnline(false);
  expect(heard.at(-1)).toEqual({ isConnected: false, isInternetReachable: false });
  expect(await getNetworkState()).toEqual({ isConnected: false, isInternetReachable: false });
  goOnline(true);
  expect(heard.at(-1)).toEqual({ isConnected: true, isInternetReachable: true });
  remove();
  goOnline(false);
  expect(heard.at(-1)?.isConnected).toBe(true);
});
