import { StyleSheet } from 'react-native';

/** Corner radii and line widths. `massive` makes a shape round. */
export const borders = {
  hairline: StyleSheet.hairlineWidth,
  thin: 3,
  sm: 4,
  base: 6,
  md: 8,
  stack: 10,
  lg: 12,
  xlg: 16,
  xl: 18,
  xxl: 30,
  massive: 100,
} as const;
