import type { StyleProp, TextStyle } from 'react-native';
import { PlainText } from '@/design/text/PlainText';
import { useLook } from './look';

type Props = { count?: number | string; style?: StyleProp<TextStyle> };

/** The number of unread messages. Not animated: the list reuses its rows, so every scroll would start the animation. */
export function Badge({ count = 0, style }: Props) {
  const look = useLook();
  const unread = Number(count);
  if (!(unread > 0)) return null;
  return (
    <PlainText testID="BADGE" numberOfLines={1} style={[look.badge, style]}>
      {unread > 9 ? '9+' : unread}
    </PlainText>
  );
}
