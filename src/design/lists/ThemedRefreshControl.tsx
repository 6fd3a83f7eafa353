import type { Ref } from 'react';
import type { RefreshControl as PlatformRefreshControl, RefreshControlProps } from 'react-native';
import { RefreshControl } from 'react-native';
import { adaptable } from '../theme/adaptable';
import { colors } from '../theme/colors';
import { useTheme } from '../theme/useTheme';

export type ThemedRefreshControlProps = Omit<RefreshControlProps, 'refreshing' | 'onRefresh'> & {
  ref?: Ref<PlatformRefreshControl>;
  onRefresh?: () => void;
};

/** Pull to refresh, for a list's `refreshControl`. The spinner goes at once: screens show their loading themselves. */
export function ThemedRefreshControl({ onRefresh, ...rest }: ThemedRefreshControlProps) {
  const color = adaptable(useTheme().key, colors.text.primary, colors.greyscale.grey60);
  return (
    <RefreshControl {...rest} tintColor={color} colors={[color]} refreshing={false} onRefresh={() => onRefresh?.()} />
  );
}
