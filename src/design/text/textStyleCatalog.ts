/*
 * Holds four combinations of font, size and line height, and turns each into a complete text style
 * on request, with colour, alignment and weight chosen by the caller.
 */
import type { TextStyle } from 'react-native';
import { fonts } from '../theme/typography';

class TextStyleImpl {
  constructor(
    readonly fontFamily: string,
    readonly size: number,
    readonly lineHeight: number,
  ) {}

  getStyle(
    color?: string,
    textAlign: TextStyle['textAlign'] = 'auto',
    fontWeight?: TextStyle['fontWeight'],
  ): TextStyle {
    // Colour and weight are spread in only if given: without them the result lacks these keys. An
    // empty colour counts as not given.
    return {
      fontFamily: this.fontFamily,
      fontSize: this.size,
      letterSpacing: 0,
      lineHeight: this.lineHeight,
      textAlign,
      textAlignVertical: 'center',
      includeFontPadding: false,
      ...(color ? { color } : {}),
      ...(fontWeight ? { fontWeight } : {}),
    };
  }
}

/** The text styles of `CorvalineButton`, the emoji keyboard and the dialog for new conversations. */
export const defaultTextStyleCatalog = {
  primary: new TextStyleImpl(fonts.primary, 15, 20),
  secondary: new TextStyleImpl(fonts.primary, 15, 20),
  mediumLarge: new TextStyleImpl(fonts.primary, 16, 20),
  title: new TextStyleImpl(fonts.primary, 18, 22),
};
