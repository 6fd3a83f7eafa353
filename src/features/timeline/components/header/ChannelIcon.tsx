/*
 * Chooses between the channel's icon and a spinner, depending on whether `type` is given. `size`
 * applies to the icon only: the spinner keeps its fixed circle.
 */
import { ActivityIndicator, View, type ViewStyle } from 'react-native';
import { Channel } from '@/design/shared/Channel';
import { deepMemo } from '@/design/theme/deepMemo';
import { useColours } from '@/design/theme/useColours';
import type { ConversationTypeValue } from '@/model/conversation';

type Props = { type?: ConversationTypeValue; size?: number };

/** The icon of the conversation's channel, or a loading indicator until it is known. */
export const ChannelIcon = deepMemo(function ChannelIcon({ type, size = 32 }: Props) {
  const color = useColours().ink;
  if (type) return <Channel type={type} size={size} />;
  return (
    <View style={$circle}>
      <ActivityIndicator size="small" color={color} style={$spinner} />
    </View>
  );
});

/**
 * The radius is half the side, 18 of 36, which makes the box round.
 */
const $circle: ViewStyle = { width: 36, height: 36, borderRadius: 18, alignItems: 'center', justifyContent: 'center' };
/**
 * Scaled because `size="small"` is a preset.
 */
const $spinner: ViewStyle = { transform: [{ scale: 0.8 }] };
