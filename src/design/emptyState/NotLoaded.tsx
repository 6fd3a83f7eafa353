import { ActivityIndicator, type ViewStyle } from 'react-native';
import { useControlLabels } from '@/i18n/controlLabels';
import { colors } from '../theme/colors';
import { LoadFailed } from './LoadFailed';

type Props = { hasFailed: boolean; onRetry: () => void };

/** Shown instead of a sheet's content until it has loaded. */
export function NotLoaded({ hasFailed, onRetry }: Props) {
  const labels = useControlLabels();
  if (hasFailed) return <LoadFailed onRetry={onRetry} />;
  return <ActivityIndicator color={colors.text.secondary} style={$loading} aria-label={labels.loading} />;
}

const $loading: ViewStyle = { marginTop: 40 };
