/*
 * Wraps `Press` in a round shape with a larger touch area.
 */
import type { ViewStyle } from 'react-native';
import { Press } from '@/design/buttons/Press';
import type { PressProps } from '@/design/buttons/Press.types';
import { colors } from '@/design/theme/colors';
import { BIG_HIT_SLOP } from '@/design/theme/constants';
import { deepMemo } from '@/design/theme/deepMemo';

/** A small round button that holds an icon. */
export const RoundButton = deepMemo(function RoundButton({ style, ...rest }: PressProps) {
  // The props of the caller come after the defaults and can replace them. `style` is taken out
  // first, so it adds to the round shape instead of replacing it.
  return <Press feedback="dim" hitSlop={BIG_HIT_SLOP} {...rest} style={[$round, style]} />;
});

const $round: ViewStyle = {
  width: 26,
  height: 26,
  borderRadius: 13,
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: colors.common.dark,
};
