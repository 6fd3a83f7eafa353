import type { ComponentProps, ReactNode } from 'react';
import { type ColorValue, Text as PlatformText, type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { deepMemo } from '../theme/deepMemo';
import { type size as sizes, typography } from '../theme/typography';
import { useStyle } from '../theme/useStyle';
import { FittedText } from './FittedText';
import { $presets, type TextPreset } from './presets';

const decorations = {
  default: { textDecorationLine: 'none' },
  link: { textDecorationLine: 'underline' },
} satisfies Record<string, TextStyle>;

/**
 * Centred lines are about equally long, so that the last one is not a single word. Browsers need the style, phones the
 * props. Not `textWrap`, which would also let a text with `numberOfLines={1}` break into several lines.
 */
export const $even = { textWrapStyle: 'balance' } as TextStyle;
export const even = { textBreakStrategy: 'balanced', lineBreakStrategyIOS: 'push-out' } as const;

const aligns = {
  default: { textAlign: 'auto' },
  left: { textAlign: 'left' },
  right: { textAlign: 'right' },
  center: { textAlign: 'center', ...$even },
  justify: { textAlign: 'justify' },
} satisfies Record<string, TextStyle>;

const transforms = {
  default: { textTransform: 'none' },
  uppercase: { textTransform: 'uppercase' },
  lowercase: { textTransform: 'lowercase' },
  capitalize: { textTransform: 'capitalize' },
} satisfies Record<string, TextStyle>;

export type TextProps = Omit<ComponentProps<typeof PlatformText>, 'children' | 'style'> & {
  /** A text, or a text with pressable parts in it. */
  text?: ReactNode;
  preset?: TextPreset;
  weight?: keyof typeof typography.weights;
  size?: keyof typeof sizes;
  color?: ColorValue;
  align?: keyof typeof aligns;
  decoration?: keyof typeof decorations;
  transform?: keyof typeof transforms;
  style?: StyleProp<TextStyle>;
};

/**
 * The preset's line height only fits its font size. If the style changes only the size,
 * the line height is removed and the system chooses one.
 */
function getPreset(preset: TextPreset, style: StyleProp<TextStyle>): TextStyle {
  const { fontSize, lineHeight } = StyleSheet.flatten(style) ?? {};
  if (!fontSize || lineHeight) return $presets[preset];
  const { lineHeight: _, ...rest } = $presets[preset];
  return rest;
}

export const Text = deepMemo(function Text({
  text,
  preset = 'default',
  weight,
  size,
  color,
  align = 'default',
  decoration = 'default',
  transform = 'default',
  style,
  ...rest
}: TextProps) {
  // A single line is a name or a title beside other parts of a row. In a right-to-left script it would otherwise stand at
  // the far end, away from the picture or the line below that it belongs to.
  const side = align === 'default' && rest.numberOfLines === 1 ? 'left' : align;
  const $style = useStyle<StyleProp<TextStyle>>(
    () => [
      getPreset(preset, style),
      decorations[decoration],
      aligns[side],
      transforms[transform],
      weight && { fontWeight: typography.weights[weight] },
      size && { fontSize: typography.size[size] },
      color ? { color } : null,
      style,
    ],
    [preset, decoration, side, transform, weight, size, color, style],
  );
  const Host = rest.adjustsFontSizeToFit ? FittedText : PlatformText;
  return (
    <Host allowFontScaling={false} {...(align === 'center' && even)} {...rest} style={$style}>
      {text}
    </Host>
  );
});
