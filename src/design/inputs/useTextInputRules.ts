import type { TextInputProps } from 'react-native';
import { adaptable } from '../theme/adaptable';
import { colors } from '../theme/colors';
import { useTheme } from '../theme/useTheme';
import { withAlpha } from '../theme/withAlpha';

/** Props for every text field. Spread them first, so that others can override them. */
export function useTextInputRules(): TextInputProps {
  const { key } = useTheme();
  return {
    allowFontScaling: false,
    keyboardAppearance: adaptable(key, 'dark', 'light'),
    selectionColor: withAlpha(adaptable(key, colors.text.secondary, colors.lightmode.text.black), 0.5),
  };
}
