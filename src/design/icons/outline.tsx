import type { LucideIcon } from 'lucide-react-native';
import { useColours } from '../theme/useColours';
import type { IconComponent, IconProps } from './types';

type Props = IconProps & { getGlyph: () => LucideIcon };

function OutlineIcon({ getGlyph, size = 24, color, strokeWidth = 1.8, ...rest }: Props) {
  const Glyph = getGlyph();
  const { ink } = useColours();
  const stroke = color || ink;
  return <Glyph size={size} color={stroke} strokeWidth={strokeWidth} aria-hidden {...rest} />;
}

/**
 * Wraps an icon of the icon set with the app's stroke width and, by default, the theme's text colour. `getGlyph` delays
 * loading the icon's file on phones until the icon is first drawn.
 */
export const outline =
  (getGlyph: () => LucideIcon): IconComponent =>
  (props) => <OutlineIcon getGlyph={getGlyph} {...props} />;
