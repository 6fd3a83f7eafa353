import type { HapticKind, HapticOptions } from './haptics.types';
import { record } from './recordedCalls';

export function playHaptic(kind: HapticKind, _options: HapticOptions = {}): void {
  record('haptics', kind);
}
