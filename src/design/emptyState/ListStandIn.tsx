import type { ComponentType, ReactNode } from 'react';
import type { ViewStyle } from 'react-native';
import { Loading } from '../sheet/Loading';
import { EmptyState } from './EmptyState';
import { LoadFailed } from './LoadFailed';

export type ListStandInProps = {
  isError: boolean;
  /** True until the list has loaded for the first time. */
  isLoading: boolean;
  /** Shown while the list loads, by default a spinner. */
  skeleton?: ReactNode;
  /** Shown if the list is empty. */
  emptyTexts: { title: () => string; description: () => string };
  /** The picture above these texts. By default a general one. */
  Icon?: ComponentType;
  /** For the texts of a failed or empty list. */
  style?: ViewStyle;
  onRetry: () => void;
};

/** Shown instead of a list without rows: while it loads, after a failure, and if it is empty. */
export function ListStandIn({ isError, isLoading, skeleton, emptyTexts, Icon, style, onRetry }: ListStandInProps) {
  if (isError) return <LoadFailed onRetry={onRetry} style={style} />;
  if (isLoading) return skeleton ?? <Loading />;
  const { title, description } = emptyTexts;
  return <EmptyState.Stacksheet title={title()} description={description()} Icon={Icon} style={style} />;
}
