import { Extrapolation, interpolate } from 'react-native-reanimated';

export const SILENCE = -160;

/** Converts decibels to the height of a bar, from 0 to 1. */
export const toNormalisedMetering = (level: number) =>
  interpolate(level, [SILENCE, -40, -15, 0], [0, 0.3, 0.8, 1], Extrapolation.CLAMP);
