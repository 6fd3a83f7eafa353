/*
 * Draws a send icon whose colour, fill, size and opacity follow `disabled`. The outer view holds
 * the focus handlers and the caller's `style`, and the remaining props go to the inner `Press`.
 */
import { type ColorValue, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { useControlLabels } from '@/i18n/controlLabels';
import { keepFocus } from '../buttons/keepFocus';
import { Press } from '../buttons/Press';
import type { PressProps } from '../buttons/Press.types';
import { Icon } from '../icons/Icon';
import { colors } from '../theme/colors';
import { BIG_HIT_SLOP } from '../theme/constants';
import { deepMemo } from '../theme/deepMemo';

/**
 * `children` is left out because the button draws its own icon.
 */
type Props = Omit<PressProps, 'children'> & { activeColor?: ColorValue; disabledColor?: ColorValue };

/** The send button of all composers. It is highlighted once there is something to send. */
export const Send = deepMemo(function Send({
  activeColor = colors.common.primary,
  disabledColor = colors.lunar.dark500,
  disabled = false,
  style,
  ...rest
}: Props) {
  const labels = useControlLabels();
  const color = disabled ? disabledColor : activeColor;
  return (
    // Not `keepsFocus`, which does not work on a disabled button: the second of two quick presses meets one.
    <View {...keepFocus} style={style}>
      <Press
        feedback="dim"
        label={labels.send}
        hitSlop={BIG_HIT_SLOP}
        disabled={disabled}
        {...rest}
        style={[$button, disabled && $inert]}
      >
        <Animated.View style={[$smooth, disabled && $back]}>
          <Icon name="sendHorizontal" size={SIZE} color={color} fill={disabled ? 'none' : String(color)} />
        </Animated.View>
      </Press>
    </View>
  );
});

const SIZE = 24;
const $button: ViewStyle = { width: SIZE, height: SIZE };
/**
 * While disabled, the button takes no touches itself, so they land on the view around it, which
 * carries `keepFocus`.
 */
const $inert: ViewStyle = { pointerEvents: 'none' };
/**
 * Disabling shrinks the icon to 24 × 0.8 = 19.2 points within 150 ms. Colour is not listed here,
 * so it changes at once.
 */
const $smooth = { transitionProperty: ['transform' as const, 'opacity' as const], transitionDuration: 150 };
const $back: ViewStyle = { transform: [{ scale: 0.8 }], opacity: 0.7 };
