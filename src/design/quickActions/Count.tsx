/*
 * Draws a small pill with a number or short text, which zooms in when it appears. `toShownCount`
 * makes the text, and the theme supplies the colours. A falsy count ends the render before any
 * view is made.
 */
import { type TextStyle, View, type ViewStyle } from 'react-native';
import { toShownCount } from '../badge/Badge';
import { ZoomEntrance } from '../motion/ZoomEntrance';
import { Text } from '../text/Text';
import { text } from '../text/textStyles';
import { adaptable } from '../theme/adaptable';
import { borders } from '../theme/borders';
import { colors } from '../theme/colors';
import { deepMemo } from '../theme/deepMemo';
import { useColours } from '../theme/useColours';
import { useTheme } from '../theme/useTheme';

type CountProps = {
  /** A number above 99 is shown as "99+", a text as it is. */
  count?: number | string;
};

/** Shows a number, or nothing for 0. */
export const Count = deepMemo(function Count({ count = 0 }: CountProps) {
  const { key } = useTheme();
  const { line: backgroundColor } = useColours();
  // Comes after the hooks, which must run in the same order on every render. An empty text is
  // hidden too, but the text "0" is not.
  if (!count) return null;
  const color = adaptable(key, colors.text.primary, colors.lightmode.text.grey);
  return (
    <ZoomEntrance duration={100} exitDuration={10}>
      <View style={[$pill, { backgroundColor }]}>
        <Text
          text={toShownCount(count)}
          numberOfLines={1}
          adjustsFontSizeToFit
          style={[text.count, $text, { color }]}
        />
      </View>
    </ZoomEntrance>
  );
});

/**
 * The text gets at most 23 of the 31 points, since `$text` pads 4 on both sides; a longer one
 * shrinks.
 */
const $pill: ViewStyle = {
  pointerEvents: 'none',
  height: 20,
  minWidth: 20,
  maxWidth: 31,
  borderRadius: borders.base,
  alignItems: 'center',
  justifyContent: 'center',
  alignSelf: 'flex-end',
  overflow: 'hidden',
};
const $text: TextStyle = { paddingHorizontal: 4, textAlign: 'center', textAlignVertical: 'center' };
