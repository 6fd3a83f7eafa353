import type { ComponentType } from 'react';
import { StacksheetEmpty, type StacksheetEmptyProps } from './StacksheetEmpty';

/** Features declare theirs beside them: `declare module '@/design/emptyState/EmptyState' { interface EmptyStates { … } }`. */
export interface EmptyStates {
  Stacksheet: ComponentType<StacksheetEmptyProps>;
}

/** The views for empty lists. Features add theirs when they load: `EmptyState.Drafts = …`. */
export const EmptyState = { Stacksheet: StacksheetEmpty } as Partial<EmptyStates> as EmptyStates;
