/*
 * Shows a name on one line, with an ellipsis if it is too long.
 */
import { PlainText } from '@/design/text/PlainText';
import { useLook } from './useLook';

export const Name = ({ title }: { title: string }) => (
  <PlainText numberOfLines={1} ellipsizeMode="tail" style={useLook().name}>
    {title}
  </PlainText>
);
