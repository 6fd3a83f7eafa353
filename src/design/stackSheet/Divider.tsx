/*
 * Draws a horizontal line with a colour for the current theme and a height of at least 0.4. The
 * caller's style comes last and can replace both, as StackSheetHeader does.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { adaptable } from '../theme/adaptable';
import { colors } from '../theme/colors';
import { deepMemo } from '../theme/deepMemo';
import { useTheme } from '../theme/useTheme';

/** Browsers do not draw lines that are thinner than a pixel. */
const HEIGHT = Math.max(0.4, StyleSheet.hairlineWidth);

export const Divider = deepMemo(function Divider({ style }: { style?: StyleProp<ViewStyle> }) {
  const backgroundColor = adaptable(useTheme().key, colors.border.primary, colors.greyscale.grey930);
  return <View style={[{ height: HEIGHT, backgroundColor }, style]} />;
});
