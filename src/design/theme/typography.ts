/**
 * Holds the font family, the text sizes and the weights, and groups them as `typography`.
 */
export const fonts = { primary: 'Figtree' } as const;

export const size = {
  xxs: 8,
  xs: 10,
  sm: 11,
  base: 12,
  m: 13,
  md: 14,
  lg: 15,
  xlg: 16,
  xmlg: 17,
  xxlg: 18,
  xxmlg: 19,
  xxxlg: 20,
  xl: 22,
  xxl: 24,
  xxxl: 28,
  heading: 32,
  dxl: 40,
  d2xl: 48,
  d3xl: 64,
} as const;

/**
 * Strings, as text styles expect. `full` and `bold` give the same weight, since 'bold' means 700.
 */
export const weights = {
  thin: '100',
  extraLight: '200',
  light: '300',
  regular: '400',
  medium: '500',
  semiBold: '600',
  bold: '700',
  extraBold: '800',
  black: '900',
  full: 'bold',
} as const;

export const typography = { fonts, size, weights };
