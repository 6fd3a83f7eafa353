import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { useControlLabels } from '@/i18n/controlLabels';
import { colors } from '../theme/colors';

/** The usual sign that something loads, with a name for screen readers. */
export function Spinner(props: Pick<ActivityIndicatorProps, 'size' | 'color' | 'style'>) {
  const labels = useControlLabels();
  return <ActivityIndicator color={colors.text.secondary} aria-label={labels.loading} {...props} />;
}
