import type { ComponentType } from 'react';
import { onFirstUse } from '../shared/onFirstUse';
import { StacksheetEmpty, type StacksheetEmptyProps } from './StacksheetEmpty';

/**
 * Features add their views where they define them: `declare module
 * '@/design/emptyState/EmptyState' { interface EmptyStates { … } }`.
 */
export interface EmptyStates {
  Stacksheet: ComponentType<StacksheetEmptyProps>;
  Directs: ComponentType;
}

/** The views for empty lists. `app/` adds those of features at the start: `Object.assign(EmptyState, …)`. */
export const EmptyState = {
  Stacksheet: StacksheetEmpty,
  Directs: onFirstUse(async () => (await import('./DirectsEmpty')).DirectsEmpty),
} as Partial<EmptyStates> as EmptyStates;
