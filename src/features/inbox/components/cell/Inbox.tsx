/*
 * Draws an icon and a title side by side, with the title kept to one line. If the title is
 * omitted, the chip still appears with an empty text. The icon's colour depends on the key of the
 * current theme.
 */
import { View } from 'react-native';
import { Icon } from '@/design/icons/Icon';
import { PlainText } from '@/design/text/PlainText';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { useTheme } from '@/design/theme/useTheme';
import { useLook } from './useLook';

/** The chip with the inbox of a conversation. */
export function Inbox({ title = '' }: { title?: string }) {
  const look = useLook();
  return (
    <View style={look.inbox}>
      <Icon name="inbox" size={16} color={adaptable(useTheme().key, colors.text.secondary, colors.greyscale.grey570)} />
      <PlainText numberOfLines={1} style={look.inboxTitle}>
        {title}
      </PlainText>
    </View>
  );
}
