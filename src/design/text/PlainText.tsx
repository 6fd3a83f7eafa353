import { Text, type TextProps } from 'react-native';

/**
 * The platform's own text in the app's sizes, whatever size the phone is set to: for parts of a longer text, and for
 * lists of thousands of rows. Everywhere else `Text` dresses it.
 */
export const PlainText = (props: TextProps) => <Text allowFontScaling={false} {...props} />;
