import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Icon } from '../icons/Icon';
import { adaptable } from '../theme/adaptable';
import { colors } from '../theme/colors';
import { deepMemo } from '../theme/deepMemo';
import { useColours } from '../theme/useColours';
import { useTheme } from '../theme/useTheme';

export type CheckboxProps = {
  size?: number;
  checked?: boolean;
  style?: StyleProp<ViewStyle>;
  /** "circle" is for lists in which only one option can be chosen. */
  variant?: 'default' | 'circle';
};

/** The mark of a row that can be chosen. It is only a drawing: the row reacts to presses and has the role and state. */
export const Checkbox = deepMemo(function Checkbox({
  size = 18.5,
  checked = false,
  style,
  variant = 'default',
}: CheckboxProps) {
  const { key } = useTheme();
  const { accent } = useColours();
  const $look: ViewStyle = checked
    ? { borderColor: accent, backgroundColor: accent }
    : {
        borderColor: adaptable(key, colors.lunar.dark740, colors.lightmode.text.lightGrey),
        backgroundColor: colors.common.transparent,
      };
  // A margin of whole points, or the dot would be drawn oval and beside the centre.
  const dot = size - 2 * Math.round(size * 0.275);
  return (
    <View style={[$box, { width: size, height: size, borderRadius: size / 4 }, $look, style]}>
      {checked && variant === 'circle' && (
        <View style={{ width: dot, height: dot, borderRadius: size / 4, backgroundColor: colors.text.primary }} />
      )}
      {checked && variant === 'default' && (
        <Icon name="check" size={size * 0.95} color={colors.text.primary} strokeWidth={2.5} />
      )}
    </View>
  );
});

const $box: ViewStyle = { borderWidth: 2, alignItems: 'center', justifyContent: 'center' };
