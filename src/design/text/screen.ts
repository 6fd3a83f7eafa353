import { Dimensions, PixelRatio } from 'react-native';

/** The window's size at the start. If something has to react to a new size, use `useWindowDimensions`. */
const start = Dimensions.get('window');

export const SCREEN_WIDTH = start.width;
export const SCREEN_HEIGHT = start.height;

/** Scales a size that was designed for a window of 375 by 667 points, and then subtracts 2 points. */
export function normalize(size: number, basis: 'width' | 'height' = 'width') {
  const factor = basis === 'height' ? SCREEN_HEIGHT / 667 : SCREEN_WIDTH / 375;
  return Math.round(PixelRatio.roundToNearestPixel(size * factor)) - 2;
}
