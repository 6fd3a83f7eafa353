/*
 * Shows a text on one line, cut at its end; the caller's style comes last, so it overrides the
 * shared one.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { PlainText } from '@/design/text/PlainText';
import { useLook } from './useLook';

type Props = { title: string; style: StyleProp<TextStyle> };

export const Message = ({ title, style }: Props) => (
  <PlainText numberOfLines={1} ellipsizeMode="tail" style={[useLook().message, style]}>
    {title}
  </PlainText>
);
