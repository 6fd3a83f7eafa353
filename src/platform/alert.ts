import { Alert } from 'react-native';
import { AlertQueue } from './AlertQueue';
import type { AlertButton, AlertOptions } from './alert.types';

/** The system draws its own alerts on phones: this queue stays empty there. */
export const alertQueue = new AlertQueue();

/** Shows a system alert with the buttons in the given order. Without buttons there is "OK". */
export function showAlert(title: string, message = '', buttons: AlertButton[] = [], options: AlertOptions = {}): void {
  // Android would show an empty list as an alert that nobody can leave.
  Alert.alert(title, message, buttons.length > 0 ? buttons : undefined, { cancelable: false, ...options });
}
