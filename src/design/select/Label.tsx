/*
 * Draws a short text on a pill whose background and text colours follow the theme key. The text
 * stays on one line.
 */
import { View, type ViewStyle } from 'react-native';
import { Text } from '../text/Text';
import { text } from '../text/textStyles';
import { adaptable } from '../theme/adaptable';
import { borders } from '../theme/borders';
import { colors } from '../theme/colors';
import { useTheme } from '../theme/useTheme';

/** A small label. With one character it is a square. */
export function Label({ label }: { label: string }) {
  // Only the key is needed here: `adaptable` gets it with a pair of colours, one of the lunar
  // theme and one of the light.
  const { key } = useTheme();
  const backgroundColor = adaptable(key, colors.lunar.dark230, colors.greyscale.grey950);
  const color = adaptable(key, colors.text.primary, colors.lightmode.text.grey);
  return (
    <View style={[$pill, label.length <= 1 && $square, { backgroundColor }]}>
      <Text text={label} numberOfLines={1} style={[text.label, { color }]} />
    </View>
  );
}

const $pill: ViewStyle = {
  height: 20,
  paddingHorizontal: 6,
  borderRadius: borders.base,
  alignItems: 'center',
  justifyContent: 'center',
};
/**
 * Applied after `$pill`, so its zero padding replaces the 6 points. The width of 20 equals the
 * pill's height. An empty label is also drawn this way.
 */
const $square: ViewStyle = { width: 20, paddingHorizontal: 0 };
