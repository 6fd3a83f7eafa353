/*
 * The props that the native and the browser version of `LinkText` share.
 */
import type { StyleProp, TextStyle } from 'react-native';

export type LinkTextProps = {
  text: string;
  style?: StyleProp<TextStyle>;
  onPress: () => void;
  onLongPress: () => void;
};
