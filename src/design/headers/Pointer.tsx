/*
 * Draws an arrow that turns down and to the right, centred in a fixed box. `ThreadHeader` puts it
 * before the number of replies.
 */
import { type ColorValue, type StyleProp, View, type ViewStyle } from 'react-native';
import { icons } from '../icons/icons';
import { colors } from '../theme/colors';
import { deepMemo } from '../theme/deepMemo';

/**
 * Without a colour the arrow has that of primary text. The style is applied after `$box`, so it
 * can replace any of its values.
 */
type Props = { color?: ColorValue; style?: StyleProp<ViewStyle> };

/** A line from an entry to what belongs to it below. */
export const Pointer = deepMemo(function Pointer({ color = colors.text.primary, style }: Props) {
  return (
    <View style={[$box, style]}>
      <icons.cornerDownRight width={19} height={19} color={color} />
    </View>
  );
});

/**
 * The margin is a default for callers that place the arrow on its own: the box then takes 16 + 30
 * + 16 = 62 in each direction. `ThreadHeader` sets the margin to 0.
 */
const $box: ViewStyle = { width: 30, height: 30, margin: 16, alignItems: 'center', justifyContent: 'center' };
