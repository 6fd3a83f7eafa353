/*
 * Lays a filled layer over the parent and centres a spinner in it. The fill comes from the caller
 * or else from the current theme.
 */
import { type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Spinner } from '../loading/Spinner';
import { adaptable } from '../theme/adaptable';
import { colors } from '../theme/colors';
import { useTheme } from '../theme/useTheme';

type Props = {
  /** Of the background. */
  color?: ColorValue;
  size?: 'small' | 'large';
  containerStyle?: StyleProp<ViewStyle>;
  indicatorStyle?: StyleProp<ViewStyle>;
};

/** Covers its parent with a spinner. */
export function Loading({ color, size = 'large', containerStyle, indicatorStyle }: Props) {
  const { key } = useTheme();
  // Only a missing `color` falls back to the theme, so 'transparent' is kept and leaves the
  // content behind the spinner visible.
  const backgroundColor = color ?? adaptable(key, colors.greyscale.grey60, colors.greyscale.white);
  return (
    <View style={[$cover, { backgroundColor }, containerStyle]}>
      <Spinner size={size} style={indicatorStyle} />
    </View>
  );
}

const $cover: ViewStyle = {
  ...StyleSheet.absoluteFill,
  zIndex: 1000,
  alignItems: 'center',
  justifyContent: 'center',
};
