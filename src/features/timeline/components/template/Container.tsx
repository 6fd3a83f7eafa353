/*
 * Wraps its children in a rounded box whose background and border follow the theme.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { adaptable } from '@/design/theme/adaptable';
import { borders } from '@/design/theme/borders';
import { colors } from '@/design/theme/colors';
import { deepMemo } from '@/design/theme/deepMemo';
import { useColours } from '@/design/theme/useColours';
import { useTheme } from '@/design/theme/useTheme';

type Props = { children?: ReactNode; style?: StyleProp<ViewStyle> };

/** The bordered box of buttons and previews. */
export const Container = deepMemo(function Container({ children, style }: Props) {
  const { key } = useTheme();
  const { card } = useColours();
  const $colors = {
    backgroundColor: card,
    borderColor: adaptable(key, colors.lunar.dark230, colors.greyscale.grey870),
  };
  // Later styles win, so a caller can override the fixed box and the theme colours: the
  // `borders.lg` radius of a timeline button in Action replaces the `borders.base` one from here.
  return <View style={[$box, $colors, style]}>{children}</View>;
});

const $box: ViewStyle = { borderRadius: borders.base, borderWidth: 1 };
