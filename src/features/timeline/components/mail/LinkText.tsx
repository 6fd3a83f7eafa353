import { Text } from 'react-native';
import type { LinkTextProps } from './LinkText.types';

/** A pressable part of a text. */
export function LinkText({ text, ...rest }: LinkTextProps) {
  return (
    <Text role="link" {...rest}>
      {text}
    </Text>
  );
}
