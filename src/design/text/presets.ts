/*
 * Builds the named text styles that `Text` looks up by its `preset` prop; sizes and weights come
 * from the typography tokens, line heights are written here.
 */
import type { TextStyle } from 'react-native';
import { fonts, size, weights } from '../theme/typography';

/**
 * The line height is an absolute length, not a factor of the font size, so a changed size token
 * needs its line heights adjusted by hand.
 */
const preset = (fontSize: number, fontWeight: TextStyle['fontWeight'], lineHeight: number): TextStyle => ({
  fontFamily: fonts.primary,
  fontSize,
  fontWeight,
  lineHeight,
});
const { regular, medium, semiBold, bold } = weights;

/** The text styles of most screens. */
export const $presets = {
  default: preset(size.lg, regular, 19),
  'Display 3xl': preset(size.d3xl, semiBold, 72),
  'Display 2xl': preset(size.d2xl, semiBold, 56),
  'Display xl': preset(size.dxl, bold, 44),
  'Display lg': preset(size.heading, bold, 36),
  'Display md': preset(size.xxxl, bold, 32),
  'Display sm': preset(size.xxl, semiBold, 28),
  'Display xs': preset(size.xxxlg, semiBold, 24),
  'Display xxs': preset(size.xxlg, semiBold, 22),
  Body: preset(size.xlg, medium, 22),
  'Body mb': preset(size.lg, medium, 19),
  'Text sm': preset(size.md, semiBold, 18),
  'Text xs': preset(size.m, semiBold, 17),
  'Text xxs': preset(size.base, semiBold, 16),
  'Text micro': preset(size.xs, semiBold, 14),
};

/**
 * Derived from the keys, so a new entry is at once a valid `preset`.
 */
export type TextPreset = keyof typeof $presets;
