import { RefreshControl, type RefreshControlProps } from 'react-native';
import { LIGHT_COLOURS, useColours } from '../theme/useColours';

export type ThemedRefreshControlProps = Omit<RefreshControlProps, 'refreshing' | 'onRefresh'> & {
  onRefresh?: () => void;
  /** For screens that have light colours in both themes. */
  isAlwaysLight?: boolean;
};

/**
 * Pull to refresh, for the `refreshControl` of a scroll view. Lists have `onRefresh` instead. Its spinner disappears at
 * once, because lists and screens show their own loading indicator.
 */
export function ThemedRefreshControl({ onRefresh, isAlwaysLight = false, ...rest }: ThemedRefreshControlProps) {
  const themed = useColours();
  const { card, ink } = isAlwaysLight ? LIGHT_COLOURS : themed;
  return (
    <RefreshControl
      {...rest}
      tintColor={ink}
      colors={[ink]}
      // Android shows the spinner on a disc, which is light by default.
      progressBackgroundColor={card}
      refreshing={false}
      onRefresh={() => onRefresh?.()}
    />
  );
}
