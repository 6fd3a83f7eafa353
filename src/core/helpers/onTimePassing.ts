import { createListeners } from '@/platform/createListeners';

const INTERVAL = 5000;
const listeners = createListeners();
let timer: ReturnType<typeof setInterval> | undefined;
let ticks = 0;

/** Calls the listener every few seconds. All listeners share one timer. Returns a function that removes the listener. */
export function onTimePassing(listener: () => void) {
  const stop = listeners.subscribe(listener);
  timer ??= setInterval(() => {
    ticks += 1;
    listeners.notify();
  }, INTERVAL);
  return () => {
    stop();
    if (!listeners.isEmpty()) return;
    clearInterval(timer);
    timer = undefined;
  };
}

/** Changes each time before the listeners are called. */
export const getTicks = () => ticks;
