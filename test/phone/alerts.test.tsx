import { showAlert } from '@/platform/alert';
import { getEnforcing } from './turboModules';

// On iOS the system adds this button.
const onAndroid = process.env.EXPO_OS === 'android' ? test : test.skip;

onAndroid('an alert can be left, also when it names no buttons', () => {
  const { showAlert: draw } = getEnforcing('DialogManagerAndroid') as { showAlert: jest.Mock };
  showAlert('Not possible');
  expect(draw.mock.lastCall?.[0]).toMatchObject({ title: 'Not possible', buttonPositive: 'OK' });
});
