import { PlainText } from '@/design/text/PlainText';
import { useLook } from './useLook';

/** The number of unread messages. Not animated: the list reuses its rows, so every scroll would start the animation. */
export function Badge({ count = 0 }: { count?: number }) {
  const look = useLook();
  if (count <= 0) return null;
  return (
    <PlainText testID="BADGE" numberOfLines={1} style={look.badge}>
      {count > 9 ? '9+' : count}
    </PlainText>
  );
}
