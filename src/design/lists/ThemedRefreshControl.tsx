import { RefreshControl, type RefreshControlProps } from 'react-native';
import { useColours } from '../theme/useColours';

export type ThemedRefreshControlProps = Omit<RefreshControlProps, 'refreshing' | 'onRefresh'> & {
  onRefresh?: () => void;
};

/**
 * Pull to refresh, for the `refreshControl` of a list. Its spinner disappears at
 * once, because screens show their own loading indicator.
 */
export function ThemedRefreshControl({ onRefresh, ...rest }: ThemedRefreshControlProps) {
  const color = useColours().ink;
  return (
    <RefreshControl {...rest} tintColor={color} colors={[color]} refreshing={false} onRefresh={() => onRefresh?.()} />
  );
}
