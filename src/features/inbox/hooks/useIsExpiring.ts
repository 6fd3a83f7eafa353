import { useSyncExternalStore } from 'react';
import { isShare } from '@/core/session/shareMode';
import { isExpired } from '@/model/isExpired';
import { isHourLeft } from '../logic/isHourLeft';

const INTERVAL = 5000;
const listeners = new Set<() => void>();
let timer: ReturnType<typeof setInterval> | undefined;

/** One timer for all rows. */
function subscribe(listener: () => void) {
  listeners.add(listener);
  timer ??= setInterval(() => {
    for (const each of listeners) each();
  }, INTERVAL);
  return () => {
    listeners.delete(listener);
    if (listeners.size > 0) return;
    clearInterval(timer);
    timer = undefined;
  };
}

const never = () => () => {};

/** Whether the reply window closes within the hour. Follows the clock. */
export function useIsExpiring(end?: string | null): boolean {
  const isOpen = Boolean(end && !isExpired(end)) && !isShare;
  return useSyncExternalStore(isOpen ? subscribe : never, () => isOpen && isHourLeft(end));
}
