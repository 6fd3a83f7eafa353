import { useSyncExternalStore } from 'react';
import { onTimePassing } from '@/core/helpers/onTimePassing';
import { isShare } from '@/core/session/shareMode';
import { isExpired } from '@/model/isExpired';
import { isHourLeft } from '../logic/isHourLeft';

const never = () => () => {};

/**
 * Whether the customer can be answered for less than another hour. Updates as time passes. Always false in the share
 * extension, whose rows show no warning.
 */
export function useIsExpiring(end?: string | null): boolean {
  const isOpen = Boolean(end && !isExpired(end)) && !isShare;
  return useSyncExternalStore(isOpen ? onTimePassing : never, () => isOpen && isHourLeft(end));
}
