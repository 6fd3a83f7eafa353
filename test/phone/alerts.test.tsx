import { DeviceEventEmitter } from 'react-native';
import { showAlert } from '@/platform/alert';
import { onAndroid } from './systemTests';
import { getEnforcing } from './turboModules';

type Draw = jest.Mock<void, [{ title: string; buttonPositive: string }, unknown, (...answer: unknown[]) => void]>;

// On iOS the system itself adds a missing button and keeps all alerts.
onAndroid('every alert is shown until its user has answered, one after the other', () => {
  const native = getEnforcing('DialogManagerAndroid') as { showAlert: Draw; getConstants: () => object };
  native.getConstants = () => ({ buttonClicked: 'buttonClicked', dismissed: 'dismissed', buttonPositive: -1 });
  const getDrawn = () => native.showAlert.mock.calls.map(([{ title, buttonPositive }]) => `${title} ${buttonPositive}`);
  const retry = jest.fn();

  showAlert('Not loaded', '', [{ text: 'Retry', onPress: retry }]);
  showAlert('Not possible');
  expect(getDrawn()).toEqual(['Not loaded Retry']);

  // The system loses an alert that an app in the background shows.
  DeviceEventEmitter.emit('appStateDidChange', { app_state: 'background' });
  DeviceEventEmitter.emit('appStateDidChange', { app_state: 'active' });
  expect(getDrawn()).toEqual(['Not loaded Retry', 'Not loaded Retry']);
  const [lost, shown] = native.showAlert.mock.calls.map(([, , answer]) => answer);
  lost?.('dismissed');
  expect(getDrawn()).toHaveLength(2);
  shown?.('buttonClicked', -1);
  expect(retry).toHaveBeenCalledTimes(1);
  expect(getDrawn().slice(2)).toEqual(['Not possible OK']);
});
