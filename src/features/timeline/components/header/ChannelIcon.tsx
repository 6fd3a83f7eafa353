import { ActivityIndicator, View, type ViewStyle } from 'react-native';
import { Channel } from '@/design/shared/Channel';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { deepMemo } from '@/design/theme/deepMemo';
import { useTheme } from '@/design/theme/useTheme';
import type { ConversationTypeValue } from '@/model/conversation';

type Props = { type?: ConversationTypeValue; size?: number };

/** The icon of a conversation's channel, or a spinner while that is not known. */
export const ChannelIcon = deepMemo(function ChannelIcon({ type, size = 32 }: Props) {
  const color = adaptable(useTheme().key, colors.text.primary, colors.greyscale.grey60);
  if (type) return <Channel type={type} size={size} />;
  return (
    <View style={$circle}>
      <ActivityIndicator size="small" color={color} style={$spinner} />
    </View>
  );
});

const $circle: ViewStyle = { width: 36, height: 36, borderRadius: 18, alignItems: 'center', justifyContent: 'center' };
const $spinner: ViewStyle = { transform: [{ scale: 0.8 }] };
