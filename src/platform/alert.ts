import { Alert } from 'react-native';
import { AlertQueue } from './AlertQueue';
import type { AlertButton, AlertOptions } from './alert.types';

/** Always empty on phones, where the system shows alerts by itself. The browser uses its own queue. */
export const alertQueue = new AlertQueue();

/** Shows an alert with the buttons in the given order, or with "OK" if there are none. */
export function showAlert(title: string, message = '', buttons: AlertButton[] = [], options: AlertOptions = {}): void {
  // With an empty list Android shows an alert without any button, which cannot be closed.
  Alert.alert(title, message, buttons.length > 0 ? buttons : undefined, { cancelable: false, ...options });
}
