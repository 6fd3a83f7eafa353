import type { ComponentType } from 'react';
import { onFirstUse } from '../shared/onFirstUse';
import { BottomsheetEmpty, type BottomsheetEmptyProps } from './BottomsheetEmpty';
import { StacksheetEmpty, type StacksheetEmptyProps } from './StacksheetEmpty';

/** Grows where a view is written: `declare module '@/design/emptyState/EmptyState' { interface EmptyStates { … } }`. */
export interface EmptyStates {
  Bottomsheet: ComponentType<BottomsheetEmptyProps>;
  Stacksheet: ComponentType<StacksheetEmptyProps>;
  Directs: ComponentType;
}

/** What a list shows when it has nothing to show. `app/` adds the features' own at start: `Object.assign(EmptyState, …)`. */
export const EmptyState = {
  Bottomsheet: BottomsheetEmpty,
  Stacksheet: StacksheetEmpty,
  Directs: onFirstUse(async () => (await import('./DirectsEmpty')).DirectsEmpty),
} as Partial<EmptyStates> as EmptyStates;
