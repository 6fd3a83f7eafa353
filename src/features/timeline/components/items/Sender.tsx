import type { ComponentProps } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Press } from '@/design/buttons/Press';
import { Avatar } from '@/design/people/Avatar';
import { colors } from '@/design/theme/colors';
import { MEDIUM_HIT_SLOP } from '@/design/theme/constants';
import { deepMemo } from '@/design/theme/deepMemo';
import { showSenderInformation } from '../../actions/conversationHelpers';
import type { SenderIdentity } from '../../logic/getSender';
import { senderTypes } from './senderTypes';

export const SENDER_SIZE = 26;

type Props = Omit<ComponentProps<typeof Press>, 'onPress' | 'style'> & {
  sender?: SenderIdentity;
  onPress?: (sender?: SenderIdentity) => void;
  style?: StyleProp<ViewStyle>;
};

/** The small picture of the sender beside a message of the company. */
export const Sender = deepMemo(function Sender({ sender, onPress = showSenderInformation, style, ...rest }: Props) {
  const isPerson = !sender?.type || sender.type === 'USER';
  // For a person the default action does nothing, so the picture must not be a button.
  const isIdle = sender?.type === 'USER' && onPress === showSenderInformation;
  const face = isPerson ? (
    <Avatar size={SENDER_SIZE} url={sender?.url} initials={sender?.initials} style={$face} />
  ) : (
    <Mark type={sender.type} style={style} />
  );
  if (isIdle) return <View style={style}>{face}</View>;
  return (
    <Press
      hitSlop={MEDIUM_HIT_SLOP}
      label={sender?.name}
      {...rest}
      onPress={() => onPress(sender)}
      style={isPerson && style}
    >
      {face}
    </Press>
  );
});

function Mark({ type = '', style }: { type?: string; style: StyleProp<ViewStyle> }) {
  const { Icon, size = 18, color = colors.lunar.dark230, isAtBottom } = senderTypes[type] ?? {};
  return (
    <View style={[$circle, { backgroundColor: color }, isAtBottom && $bottom, style]}>
      {Icon && <Icon size={size} color={colors.text.primary} />}
    </View>
  );
}

const $face = { backgroundColor: colors.lunar.dark230 };
const $circle: ViewStyle = {
  width: SENDER_SIZE,
  height: SENDER_SIZE,
  borderRadius: SENDER_SIZE / 2,
  alignItems: 'center',
  justifyContent: 'center',
  overflow: 'hidden',
};
const $bottom: ViewStyle = { justifyContent: 'flex-end', paddingBottom: 3 };
