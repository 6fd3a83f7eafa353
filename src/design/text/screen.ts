import { Dimensions, PixelRatio } from 'react-native';

/** The window as it was at start. For what must follow a rotation or a resized window, ask `useWindowDimensions`. */
const start = Dimensions.get('window');

export const SCREEN_WIDTH = start.width;
export const SCREEN_HEIGHT = start.height;

/** Scales a size from the 375 by 667 reference window. */
export function normalize(size: number, basis: 'width' | 'height' = 'width') {
  const factor = basis === 'height' ? SCREEN_HEIGHT / 667 : SCREEN_WIDTH / 375;
  return Math.round(PixelRatio.roundToNearestPixel(size * factor)) - 2;
}
