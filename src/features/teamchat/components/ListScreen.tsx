import type { ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CommonBlurredHeader, type CommonBlurredHeaderProps } from '@/design/headers/CommonBlurredHeader';
import { getCommonBlurredHeaderHeight } from '@/design/headers/headerHeights';
import { Refreshing } from '@/design/lists/Refreshing';
import { useColours } from '@/design/theme/useColours';

type Props = CommonBlurredHeaderProps & {
  isRefreshing: boolean;
  children: ReactNode;
};

/** The frame of a list opened from the overview. The header covers the top of the list, which needs a padding there. */
export function ListScreen({ isRefreshing, children, ...header }: Props) {
  const { ground: backgroundColor } = useColours();
  const { top } = useSafeAreaInsets();
  return (
    <View style={[$screen, { backgroundColor }]}>
      <View style={$over}>
        <CommonBlurredHeader {...header} />
      </View>
      {children}
      <View pointerEvents="none" style={[$over, { top: getCommonBlurredHeaderHeight(top) }]}>
        <Refreshing isVisible={isRefreshing} />
      </View>
    </View>
  );
}

const $screen: ViewStyle = { flex: 1 };
const $over: ViewStyle = { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 };
