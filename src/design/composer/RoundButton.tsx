/*
 * Presets `Press` with dimming, a wider touch area and a circle. The caller's props are spread
 * after the first two and can replace them, while `style` is merged over the circle.
 */
import type { ViewStyle } from 'react-native';
import { Press } from '../buttons/Press';
import type { PressProps } from '../buttons/Press.types';
import { colors } from '../theme/colors';
import { BIG_HIT_SLOP } from '../theme/constants';
import { deepMemo } from '../theme/deepMemo';

/** A small round button that holds an icon. */
export const RoundButton = deepMemo(function RoundButton({ style, ...rest }: PressProps) {
  return <Press feedback="dim" hitSlop={BIG_HIT_SLOP} {...rest} style={[$round, style]} />;
});

/**
 * The radius is half a side, 26 / 2 = 13.
 */
const $round: ViewStyle = {
  width: 26,
  height: 26,
  borderRadius: 13,
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: colors.common.dark,
};
