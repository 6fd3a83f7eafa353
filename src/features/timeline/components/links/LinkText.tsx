import { PlainText } from '@/design/text/PlainText';
import type { LinkTextProps } from './LinkText.types';

/** A pressable part of a text. */
export function LinkText({ text, ...rest }: LinkTextProps) {
  return (
    <PlainText role="link" {...rest}>
      {text}
    </PlainText>
  );
}
