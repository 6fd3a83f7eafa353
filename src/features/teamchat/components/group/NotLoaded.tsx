import { ActivityIndicator, type ViewStyle } from 'react-native';
import { LoadFailed } from '@/design/emptyState/LoadFailed';
import { colors } from '@/design/theme/colors';

type Props = { hasFailed: boolean; onRetry: () => void };

/** Shown instead of a group's data until it has loaded. */
export const NotLoaded = ({ hasFailed, onRetry }: Props) =>
  hasFailed ? <LoadFailed onRetry={onRetry} /> : <ActivityIndicator color={colors.text.secondary} style={$loading} />;

const $loading: ViewStyle = { marginTop: 40 };
