import type { ViewStyle } from 'react-native';
import { Badge } from '@/design/badge/Badge';
import { colors } from '@/design/theme/colors';

/** The number of unread messages in a chat. Renders nothing for 0. */
export const UnreadBadge = ({ count }: { count: number }) => <Badge count={count} style={$badge} />;

const $badge: ViewStyle = {
  width: undefined,
  minWidth: 24,
  height: 20,
  paddingHorizontal: 4,
  alignSelf: 'center',
  backgroundColor: colors.lunar.alert,
};
