import type { AlertButton, AlertOptions, AlertRequest } from './alert.types';
import { createListeners } from './createListeners';

/** The alerts that the user has not answered yet, oldest first. The browser's alert dialog shows `getCurrent()`. */
export class AlertQueue {
  private waiting: AlertRequest[] = [];
  private listeners = createListeners();
  private lastId = 0;

  add(title: string, message: string, given: AlertButton[], options: AlertOptions): void {
    this.lastId += 1;
    // An alert without buttons could not be closed.
    const buttons = given.length > 0 ? given : [{ text: 'OK' }];
    this.change([...this.waiting, { id: this.lastId, title, message, buttons, options }]);
  }

  /** For `useSyncExternalStore`: returns the same object until the alert is answered. */
  getCurrent = (): AlertRequest | undefined => this.waiting[0];

  subscribe = this.listeners.subscribe;

  /** Closes the alert and then runs the button's handler. Without a button the alert was dismissed. */
  answer(id: number, button?: AlertButton): void {
    const request = this.waiting.find((waiting) => waiting.id === id);
    if (!request) return;
    this.change(this.waiting.filter((waiting) => waiting !== request));
    if (button) button.onPress?.();
    else request.options.onDismiss?.();
  }

  private change(waiting: AlertRequest[]): void {
    this.waiting = waiting;
    this.listeners.notify();
  }
}
