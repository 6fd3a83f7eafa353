/*
 * Draws a row's time on one line, cut off if too long.
 */
import { PlainText } from '@/design/text/PlainText';
import { useLook } from './useLook';

export const Timestamp = ({ title }: { title: string }) => (
  <PlainText numberOfLines={1} style={useLook().timestamp}>
    {title}
  </PlainText>
);
