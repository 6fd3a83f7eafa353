/**
 * Distances for layouts, in density-independent pixels, rising from 8 to 80.
 */
export const spacing = {
  xxs: 8,
  xs: 10,
  sm: 12,
  base: 14,
  md: 16,
  lg: 20,
  xlg: 24,
  xl: 30,
  xxl: 36,
  huge: 50,
  massive: 80,
} as const;
