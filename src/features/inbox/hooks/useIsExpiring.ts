import { useSyncExternalStore } from 'react';
import { isShare } from '@/core/session/shareMode';
import { isExpired } from '@/model/isExpired';
import { createListeners } from '@/platform/createListeners';
import { isHourLeft } from '../logic/isHourLeft';

const INTERVAL = 5000;
const listeners = createListeners();
let timer: ReturnType<typeof setInterval> | undefined;

/** All rows share one timer. */
function subscribe(listener: () => void) {
  const stop = listeners.subscribe(listener);
  timer ??= setInterval(() => listeners.notify(), INTERVAL);
  return () => {
    stop();
    if (!listeners.isEmpty()) return;
    clearInterval(timer);
    timer = undefined;
  };
}

const never = () => () => {};

/** Whether the customer can be answered for less than another hour. Updates as time passes. */
export function useIsExpiring(end?: string | null): boolean {
  const isOpen = Boolean(end && !isExpired(end)) && !isShare;
  return useSyncExternalStore(isOpen ? subscribe : never, () => isOpen && isHourLeft(end));
}
