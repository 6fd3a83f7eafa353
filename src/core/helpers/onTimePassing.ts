import { i18n } from '@/i18n/i18n';
import { createListeners } from '@/platform/createListeners';

const INTERVAL = 5000;
const listeners = createListeners();
let timer: ReturnType<typeof setInterval> | undefined;
let ticks = 0;

function tick() {
  ticks += 1;
  listeners.notify();
}
// Times are written in words such as "Yesterday", which another language outdates at once.
i18n.onChange(tick);

/**
 * Calls the listener every few seconds and when the language changes. All listeners share one timer. Returns a function
 * that removes the listener.
 */
export function onTimePassing(listener: () => void) {
  const stop = listeners.subscribe(listener);
  timer ??= setInterval(tick, INTERVAL);
  return () => {
    stop();
    if (!listeners.isEmpty()) return;
    clearInterval(timer);
    timer = undefined;
  };
}

/** Changes each time before the listeners are called. */
export const getTicks = () => ticks;
