import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { adaptable } from '@/design/theme/adaptable';
import { borders } from '@/design/theme/borders';
import { colors } from '@/design/theme/colors';
import { useTheme } from '@/design/theme/useTheme';

/** The card that a mail lies on. */
export function EmailContainer({ children, style }: { children?: ReactNode; style?: StyleProp<ViewStyle> }) {
  const { key } = useTheme();
  const backgroundColor = adaptable(key, colors.lunar.dark130, colors.greyscale.white);
  const borderColor = adaptable(key, colors.lunar.dark230, colors.greyscale.grey910);
  return <View style={[$card, { backgroundColor, borderColor }, style]}>{children}</View>;
}

const $card: ViewStyle = { width: '100%', borderWidth: 1, borderRadius: borders.lg };
