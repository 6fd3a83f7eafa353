/*
 * Gathers the theme's colours into one palette, so that the illustrations change together with the
 * theme.
 */
import { adaptable } from '../theme/adaptable';
import { colors } from '../theme/colors';
import { useColours } from '../theme/useColours';
import { useTheme } from '../theme/useTheme';

/** The colours of all illustrations. */
export function usePaint() {
  // The `line` read here is returned as `edge`. The returned `line` is a separate colour.
  const { key } = useTheme();
  const { accent, line } = useColours();
  return {
    ground: adaptable(key, colors.lunar.dark130, colors.greyscale.grey950),
    card: adaptable(key, colors.lunar.dark150, colors.greyscale.white),
    edge: line,
    line: adaptable(key, colors.lunar.dark420, colors.greyscale.grey780),
    accent,
  };
}
