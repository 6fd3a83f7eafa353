import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';
import { EmptyState } from './EmptyState';
import { LoadFailed } from './LoadFailed';

export type ListStandInProps = {
  isError: boolean;
  /** True until the list has loaded for the first time. */
  isLoading: boolean;
  /** Shown while the list loads. */
  skeleton: ReactNode;
  /** Shown if the list is empty. */
  emptyTexts: { title: () => string; description: () => string };
  emptyStyle?: ViewStyle;
  onRetry: () => void;
};

/** Shown instead of a list without rows: while it loads, after a failure, and if it is empty. */
export function ListStandIn({ isError, isLoading, skeleton, emptyTexts, emptyStyle, onRetry }: ListStandInProps) {
  if (isError) return <LoadFailed onRetry={onRetry} />;
  if (isLoading) return skeleton;
  return <EmptyState.Stacksheet title={emptyTexts.title()} description={emptyTexts.description()} style={emptyStyle} />;
}
