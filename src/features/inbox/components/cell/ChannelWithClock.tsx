/*
 * Draws a channel's icon together with the clock for an expiring conversation. The caller passes
 * both flags in, whereas ChannelIcon looks them up by the conversation's id.
 */
import { View, type ViewStyle } from 'react-native';
import { Channel } from '@/design/shared/Channel';
import { ExpiredClock } from './ExpiredClock';

type Props = { type?: string; isExpiring?: boolean; isSelected?: boolean; size?: number };

export function ChannelWithClock({ type, isExpiring, isSelected, size }: Props) {
  return (
    <View>
      <Channel type={type} size={size} isSelected={isSelected} />
      <ExpiredClock isVisible={isExpiring} style={$corner} />
    </View>
  );
}

const $corner: ViewStyle = { position: 'absolute', right: -2, bottom: -2 };
