import { useSyncExternalStore } from 'react';
import type { featureFlags as onPhones } from './featureFlags';
import { record } from './recorder';
import { settings } from './settings';

const listeners = new Set<() => void>();
const switched = new Map<string, boolean>();

/** The flags that are on stand in the settings; `corvalineFlags(name, isOn)` on the page's console switches one. */
(globalThis as { corvalineFlags?: (flag: string, isOn: boolean) => void }).corvalineFlags = (flag, isOn) => {
  switched.set(flag, isOn);
  for (const listener of [...listeners]) listener();
};

export const featureFlags: typeof onPhones = {
  identify: async (context) => record('featureFlags', 'identify', context),
  isOn: (flag, fallback = false) =>
    switched.get(flag) ?? (settings.FEATURE_FLAGS.split(',').includes(flag) || fallback),
  subscribe(listener) {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
  close: async () => record('featureFlags', 'close'),
};

export function useFeatureFlag(flag: string, fallback = false): boolean {
  return useSyncExternalStore(featureFlags.subscribe, () => featureFlags.isOn(flag, fallback));
}
