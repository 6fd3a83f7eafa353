import type { ReactNode } from 'react';
import { Platform, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CommonBlurredHeader, type CommonBlurredHeaderProps } from '@/design/headers/CommonBlurredHeader';
import { getCommonBlurredHeaderHeight } from '@/design/headers/headerHeights';
import { Refreshing } from '@/design/lists/Refreshing';
import { text } from '@/design/text/text';
import { adaptable } from '@/design/theme/adaptable';
import { useColours } from '@/design/theme/useColours';
import { useTheme } from '@/design/theme/useTheme';

type Props = Pick<CommonBlurredHeaderProps, 'title' | 'ExitIcon' | 'onExitPress'> & {
  isRefreshing: boolean;
  children: ReactNode;
};

const isIos = Platform.OS === 'ios';

/** The frame of a list opened from the overview. The list scrolls below a transparent header, so it needs a padding. */
export function ListScreen({ isRefreshing, children, ...header }: Props) {
  const { key } = useTheme();
  const { ground: backgroundColor, surface } = useColours();
  const { top } = useSafeAreaInsets();
  const $header = {
    backgroundColor: isIos ? adaptable(key, 'rgba(13, 14, 17, 0.64)', '#FFFFFFA3') : backgroundColor,
    borderColor: surface,
  };
  return (
    <View style={[$screen, { backgroundColor }]}>
      <View style={$over}>
        <CommonBlurredHeader {...header} iconSize={22} titleStyle={text.teamchatCommonHeaderTitle} style={$header} />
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
