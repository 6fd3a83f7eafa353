import { useSyncExternalStore } from 'react';
import { featureFlags } from '@/platform/featureFlags';

/** Renders again when the flag changes. */
export function useFeatureFlag(flag: string): boolean {
  return useSyncExternalStore(featureFlags.subscribe, () => featureFlags.isOn(flag));
}
