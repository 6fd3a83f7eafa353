import type { AlertButton, AlertOptions, AlertRequest } from './alert.types';

/** Alerts that wait for an answer, oldest first. A dialog host draws `getCurrent()`, one at a time. */
export class AlertQueue {
  private waiting: AlertRequest[] = [];
  private listeners = new Set<() => void>();
  private lastId = 0;

  add(title: string, message: string, buttons: AlertButton[], options: AlertOptions): void {
    this.lastId += 1;
    this.change([...this.waiting, { id: this.lastId, title, message, buttons, options }]);
  }

  /** Made for `useSyncExternalStore`: the same record until it is answered. */
  getCurrent = (): AlertRequest | undefined => this.waiting[0];

  subscribe = (listener: () => void): (() => void) => {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  };

  /** Closes the alert, then runs what the button does; without a button it was dismissed. */
  answer(id: number, button?: AlertButton): void {
    const request = this.waiting.find((waiting) => waiting.id === id);
    if (!request) return;
    this.change(this.waiting.filter((waiting) => waiting !== request));
    if (button) button.onPress?.();
    else request.options.onDismiss?.();
  }

  private change(waiting: AlertRequest[]): void {
    this.waiting = waiting;
    for (const listener of this.listeners) listener();
  }
}
