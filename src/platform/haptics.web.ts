/*
 * Plays nothing in the browser and only records the requested kind.
 */
import type { HapticKind } from './haptics.types';
import { record } from './recordedCalls';

export function playHaptic(kind: HapticKind): void {
  record('haptics', kind);
}
