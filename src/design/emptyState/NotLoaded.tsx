import type { ViewStyle } from 'react-native';
import { Spinner } from '../loading/Spinner';
import { LoadFailed } from './LoadFailed';

type Props = { hasFailed: boolean; onRetry: () => void };

/** Shown instead of a sheet's content until it has loaded. */
export function NotLoaded({ hasFailed, onRetry }: Props) {
  if (hasFailed) return <LoadFailed onRetry={onRetry} />;
  return <Spinner style={$loading} />;
}

const $loading: ViewStyle = { marginTop: 40 };
