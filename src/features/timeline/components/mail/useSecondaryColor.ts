import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { useTheme } from '@/design/theme/useTheme';

/** For what a card tells beside the mail itself. */
export const useSecondaryColor = () => adaptable(useTheme().key, colors.lunar.dark740, colors.lightmode.text.darkGrey);
