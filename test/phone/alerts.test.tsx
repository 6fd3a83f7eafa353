import { showAlert } from '@/platform/alert';
import { onAndroid } from './systemTests';
import { getEnforcing } from './turboModules';

// On iOS the system adds the button.
onAndroid('an alert can be left, also when it names no buttons', () => {
  const { showAlert: draw } = getEnforcing('DialogManagerAndroid') as { showAlert: jest.Mock };
  showAlert('Not possible');
  expect(draw.mock.lastCall?.[0]).toMatchObject({ title: 'Not possible', buttonPositive: 'OK' });
});
