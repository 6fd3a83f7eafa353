import { dismissKeyboard } from '@/platform/keyboard';
import { Text, type TextProps } from '../text/Text';

/** The title of a screen or sheet. A press on it closes the keyboard. */
export const HeaderTitle = (props: TextProps) => (
  <Text role="heading" {...props} onPress={dismissKeyboard} suppressHighlighting />
);
