/*
 * Draws the border and background of a mail card in the colours of the theme.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { borders } from '@/design/theme/borders';
import { useColours } from '@/design/theme/useColours';

/** The card around a mail. */
export function EmailContainer({ children, style }: { children?: ReactNode; style?: StyleProp<ViewStyle> }) {
  const { card: backgroundColor, line: borderColor } = useColours();
  // `style` comes last, so a caller can override the colours and the shape.
  return <View style={[$card, { backgroundColor, borderColor }, style]}>{children}</View>;
}

const $card: ViewStyle = { width: '100%', borderWidth: 1, borderRadius: borders.lg };
