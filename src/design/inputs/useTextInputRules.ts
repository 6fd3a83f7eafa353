import type { TextInputProps } from 'react-native';
import { adaptable } from '../theme/adaptable';
import { colors } from '../theme/colors';
import { useTheme } from '../theme/useTheme';
import { withAlpha } from '../theme/withAlpha';

/** What holds for every text field: spread it first. */
export function useTextInputRules(): TextInputProps {
  const { key } = useTheme();
  return {
    allowFontScaling: false,
    keyboardAppearance: adaptable(key, 'dark', 'light'),
    selectionColor: withAlpha(adaptable(key, colors.text.secondary, colors.lightmode.text.black), 0.5),
  };
}
