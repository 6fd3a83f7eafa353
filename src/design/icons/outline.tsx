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
 * Gives an icon of the set the app's stroke and, unless the caller says otherwise, the colour of the current look. Phones
 * evaluate an icon's file when it is first drawn, not all files with the table.
 */
export const outline =
  (getGlyph: () => LucideIcon): IconComponent =>
  (props) => <OutlineIcon getGlyph={getGlyph} {...props} />;
