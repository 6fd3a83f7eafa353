import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { useTheme } from '@/design/theme/useTheme';

/** What shows before a picture does. */
export const usePreviewColor = () => adaptable(useTheme().key, colors.lunar.dark230, colors.greyscale.grey910);
