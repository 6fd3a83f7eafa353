import type { LucideIcon } from 'lucide-react-native';
import { adaptable } from '../theme/adaptable';
import { colors } from '../theme/colors';
import { useTheme } from '../theme/useTheme';
import type { IconProps } from './types';

/** Gives an icon of the set the app's stroke and, unless the caller says otherwise, the colour of the current look. */
export const outline = (Glyph: LucideIcon) =>
  function OutlineIcon({ size = 24, color, strokeWidth = 1.8, ...rest }: IconProps) {
    const { key } = useTheme();
    const stroke = color || adaptable(key, colors.text.primary, colors.greyscale.grey60);
    return <Glyph size={size} color={stroke} strokeWidth={strokeWidth} aria-hidden {...rest} />;
  };
