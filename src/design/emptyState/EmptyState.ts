import type { ComponentType } from 'react';
import { onFirstUse } from '../shared/onFirstUse';
import { StacksheetEmpty, type StacksheetEmptyProps } from './StacksheetEmpty';

/** Features declare theirs beside them: `declare module '@/design/emptyState/EmptyState' { interface EmptyStates { … } }`. */
export interface EmptyStates {
  Stacksheet: ComponentType<StacksheetEmptyProps>;
  Directs: ComponentType;
}

/** The views for empty lists. Features add theirs when they load: `EmptyState.Drafts = …`. */
export const EmptyState = {
  Stacksheet: StacksheetEmpty,
  Directs: onFirstUse(async () => (await import('./DirectsEmpty')).DirectsEmpty),
} as Partial<EmptyStates> as EmptyStates;
