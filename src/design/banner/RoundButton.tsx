/*
 * Wraps its children in a `Press` with a fixed round shape, on which the caller's own style is
 * laid.
 */
import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';
import { Press } from '../buttons/Press';
import type { PressProps } from '../buttons/Press.types';
import { colors } from '../theme/colors';
import { BIG_HIT_SLOP } from '../theme/constants';
import { deepMemo } from '../theme/deepMemo';

type Props = { touchableProps?: Omit<PressProps, 'children'>; children?: ReactNode };

/**
 * A caller that passes only `onPress` loses this larger touch area and has to give `hitSlop`
 * again.
 */
const defaults: Props['touchableProps'] = { hitSlop: BIG_HIT_SLOP };

/** A small round button. Given `touchableProps` replace the defaults whole. */
export const RoundButton = deepMemo(function RoundButton({ touchableProps = defaults, children }: Props) {
  return (
    <Press {...touchableProps} style={[$round, touchableProps.style]}>
      {children}
    </Press>
  );
});

/**
 * The radius is half of 26, so a style that changes the size should change the radius too.
 */
const $round: ViewStyle = {
  width: 26,
  height: 26,
  borderRadius: 13,
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: colors.common.dark,
};
