import { createListeners } from './createListeners';
import type { featureFlags as onPhones } from './featureFlags';
import { record } from './recordedCalls';
import { settings } from './settings';

const { subscribe, notify } = createListeners();
const switched = new Map<string, boolean>();

/**
 * The setting FEATURE_FLAGS names the flags that are on. In the browser's
 * console, `corvalineFlags(name, isOn)` switches one.
 */
(globalThis as { corvalineFlags?: (flag: string, isOn: boolean) => void }).corvalineFlags = (flag, isOn) => {
  switched.set(flag, isOn);
  notify();
};

export const featureFlags: typeof onPhones = {
  identify: async (context) => record('featureFlags', 'identify', context),
  isOn: (flag) => switched.get(flag) ?? settings.FEATURE_FLAGS.split(',').includes(flag),
  subscribe,
  close: async () => record('featureFlags', 'close'),
};
