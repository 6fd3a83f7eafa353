/*
 * Draws a one-path logo that scales to the requested size and takes the theme's accent colour
 * unless the caller passes one.
 */
import Svg, { Path } from 'react-native-svg';
import type { IconProps } from '../icons/types';
import { useColours } from '../theme/useColours';

/**
 * The last part, from "Zm70 168", is a circle of radius 44. The even-odd fill rule turns it into a
 * hole.
 */
const BIRD =
  'M496 212c104 0 194 58 240 143 10 18 28 30 49 34l114 21c22 4 29 32 11 45L770 553c-14 10-22 25-25 42-21 125-130 217-249 217-43 0-84-10-120-28-10-5-22-6-33-2l-104 35c-24 8-46-15-38-38l34-99c4-11 3-23-2-33-23-42-37-90-37-135 0-165 135-300 300-300Zm70 168a44 44 0 1 0 0 88 44 44 0 0 0 0-88Z';

/** The app's logo, a bird in the shape of a speech bubble. */
export function Logo({ size = 64, color, testID }: Pick<IconProps, 'size' | 'color' | 'testID'>) {
  const accent = useColours().accent;
  return (
    <Svg width={size} height={size} viewBox="180 150 750 724" testID={testID} role="img" aria-label="Corvaline">
      <Path d={BIRD} fill={color || accent} fillRule="evenodd" />
    </Svg>
  );
}
