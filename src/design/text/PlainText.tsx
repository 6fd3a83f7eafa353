import { Text, type TextProps } from 'react-native';

/**
 * React Native's text without a preset and without the phone's font scaling. For parts of a longer text and for lists
 * with thousands of rows. Use `Text` for everything else.
 */
export const PlainText = (props: TextProps) => <Text allowFontScaling={false} {...props} />;
