/*
 * Combines an icon with an optional label in a `Press` that dims. The defaults for feedback and
 * hit slop come before the caller's props, which can therefore replace them, while `style` is
 * merged after the row layout.
 */
import { type ColorValue, View, type ViewStyle } from 'react-native';
import { Press } from '../buttons/Press';
import type { PressProps } from '../buttons/Press.types';
import { icons } from '../icons/icons';
import type { IconComponent } from '../icons/types';
import { Text, type TextProps } from '../text/Text';
import { MEDIUM_HIT_SLOP } from '../theme/constants';
import { deepMemo } from '../theme/deepMemo';
import { useColours } from '../theme/useColours';

type Props = Omit<PressProps, 'children'> & {
  Icon?: IconComponent;
  size?: number;
  iconColor?: ColorValue;
  /**
   * With "icon", `textProps` has no effect and no text is shown, so `label` is needed for screen
   * readers.
   */
  variant?: 'icon' | 'icon-text';
  /** For the label beside the icon. */
  textProps?: TextProps;
};

/** One of the buttons under the text field of a composer. */
export const ControllerAction = deepMemo(function ControllerAction({
  Icon = icons.plus,
  size = 26,
  iconColor,
  variant = 'icon',
  textProps,
  style,
  ...rest
}: Props) {
  const { hint } = useColours();
  const color = iconColor ?? hint;
  return (
    <Press feedback="dim" hitSlop={MEDIUM_HIT_SLOP} {...rest} style={[$line, style]}>
      <View style={$icon}>
        <Icon size={size} color={color} />
      </View>
      {variant === 'icon-text' && <Text preset="Text sm" weight="medium" {...textProps} />}
    </Press>
  );
});

const $line: ViewStyle = { flexDirection: 'row', alignItems: 'center' };
/**
 * Fixed, so that icons of different sizes take up equal space: the default of 26 leaves 1 on each
 * side.
 */
const $icon: ViewStyle = { width: 28, height: 28, alignItems: 'center', justifyContent: 'center' };
