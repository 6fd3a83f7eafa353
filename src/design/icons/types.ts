import type { ComponentType } from 'react';
import type { ColorValue, StyleProp, ViewStyle } from 'react-native';

export type IconProps = {
  /** Width and height at once. */
  size?: number;
  width?: number;
  height?: number;
  color?: ColorValue;
  strokeWidth?: number;
  fill?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** What slots such as `BackIcon` take: any drawing with these properties. */
export type IconComponent = ComponentType<IconProps>;
