/*
 * Queues alerts for the browser's dialog. `showAlert` returns at once, and the answer arrives
 * through `onPress` or `onDismiss`.
 */
import { AlertQueue } from './AlertQueue';
import type { AlertButton, AlertOptions } from './alert.types';

export const alertQueue = new AlertQueue();

export function showAlert(title: string, message = '', buttons: AlertButton[] = [], options: AlertOptions = {}): void {
  alertQueue.add(title, message, buttons, options);
}
