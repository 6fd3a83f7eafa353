import { BlurView } from 'expo-blur';
import type { ReactNode } from 'react';
import { Platform, type StyleProp, View, type ViewStyle } from 'react-native';
import { useTheme } from '../theme/useTheme';

type Props = { children?: ReactNode; style?: StyleProp<ViewStyle>; intensity?: number };

/** The ground of bars that lie over a list: on iOS the list shines through, elsewhere the style's fill covers it. */
export function Blur({ children, style, intensity = 40 }: Props) {
  const { isDarkMode } = useTheme();
  if (Platform.OS !== 'ios') return <View style={style}>{children}</View>;
  return (
    <BlurView intensity={intensity} tint={isDarkMode ? 'dark' : 'light'} style={style}>
      {children}
    </BlurView>
  );
}
