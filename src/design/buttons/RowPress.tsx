import { useState } from 'react';
import { Platform, StyleSheet, View, type ViewStyle } from 'react-native';
import { adaptable } from '../theme/adaptable';
import { borders } from '../theme/borders';
import { colors } from '../theme/colors';
import { useTheme } from '../theme/useTheme';
import { Press } from './Press';
import type { PressProps } from './Press.types';

/** A list row that lights up while it is pressed, and in the browser also while the mouse is over it. */
export function RowPress({ children, ...rest }: Omit<PressProps, 'onPressIn' | 'onPressOut'>) {
  const { key } = useTheme();
  const [isPressed, setIsPressed] = useState(false);
  const backgroundColor = adaptable(key, colors.lunar.dark130, colors.greyscale.grey950);
  return (
    <Press
      {...rest}
      {...row}
      // In the browser, the style sheet does this.
      onPressIn={Platform.OS === 'web' ? undefined : () => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
    >
      <View {...light} style={[$light, { backgroundColor }, isPressed && $lit]} />
      {children}
    </Press>
  );
}

const row = { dataSet: { row: '' } };
const light = { dataSet: { light: '' } };

const $light: ViewStyle = { ...StyleSheet.absoluteFill, borderRadius: borders.base, opacity: 0 };
const $lit: ViewStyle = { opacity: 1 };
