import type { ComponentType } from 'react';
import type { ColorValue, StyleProp, ViewStyle } from 'react-native';

export type IconProps = {
  /** Sets both width and height. */
  size?: number;
  width?: number;
  height?: number;
  color?: ColorValue;
  strokeWidth?: number;
  fill?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** The type of props such as `BackIcon`: any component with these props. */
export type IconComponent = ComponentType<IconProps>;
