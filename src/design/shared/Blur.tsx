import { BlurView } from 'expo-blur';
import type { ReactNode } from 'react';
import { Platform, type StyleProp, View, type ViewStyle } from 'react-native';
import { adaptable } from '../theme/adaptable';
import { useColours } from '../theme/useColours';
import { useTheme } from '../theme/useTheme';

type Props = { children?: ReactNode; style?: StyleProp<ViewStyle>; intensity?: number };

/**
 * The background of bars that cover a list. On iOS it is a blurred view of the
 * list; elsewhere it has the colour from `style`.
 */
export function Blur({ children, style, intensity = 40 }: Props) {
  const { isDarkMode } = useTheme();
  if (Platform.OS !== 'ios') return <View style={style}>{children}</View>;
  return (
    <BlurView intensity={intensity} tint={isDarkMode ? 'dark' : 'light'} style={style}>
      {children}
    </BlurView>
  );
}

/** The colour of bars that cover a list. On iOS it is translucent, so that the blurred list shows through. */
export function useBarColour() {
  const { key } = useTheme();
  const { ground } = useColours();
  return Platform.OS === 'ios' ? adaptable(key, 'rgba(13, 14, 17, 0.64)', '#FFFFFFA3') : ground;
}
