/*
 * Chooses between a picture and an icon by the type of the sender. A "USER" gets the bare avatar,
 * which cannot be pressed. Without a type the avatar is wrapped in a press, and with another type
 * `Mark` takes the icon from `senderTypes` instead. `deepMemo` wraps the component, whose only
 * input is the sender.
 */
import { View, type ViewStyle } from 'react-native';
import { Press } from '@/design/buttons/Press';
import { Avatar } from '@/design/people/Avatar';
import { colors } from '@/design/theme/colors';
import { MEDIUM_HIT_SLOP } from '@/design/theme/constants';
import { deepMemo } from '@/design/theme/deepMemo';
import { showSenderInformation } from '../../actions/showSenderInformation';
import type { SenderIdentity } from '../../logic/getSender';
import { senderTypes } from './senderTypes';

export const SENDER_SIZE = 26;

/** The small picture of the sender beside a message of the company. A press explains an automatic sender. */
export const Sender = deepMemo(function Sender({ sender }: { sender: SenderIdentity }) {
  const { name, type, url, initials } = sender;
  const face = <Avatar size={SENDER_SIZE} url={url} initials={initials} style={$face} />;
  if (type === 'USER') return face;
  return (
    <Press hitSlop={MEDIUM_HIT_SLOP} label={name} onPress={() => showSenderInformation(sender)}>
      {type ? <Mark type={type} /> : face}
    </Press>
  );
});

function Mark({ type }: { type: string }) {
  // A type that `senderTypes` does not list gives `{}`. The circle then appears in the default
  // colour and without an icon, instead of failing.
  const { Icon, size = 18, color = colors.lunar.dark230, isAtBottom } = senderTypes[type] ?? {};
  return (
    <View style={[$circle, { backgroundColor: color }, isAtBottom && $bottom]}>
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
/**
 * Replaces the centring of `$circle`, so it must come after that one in the list of styles.
 */
const $bottom: ViewStyle = { justifyContent: 'flex-end', paddingBottom: 3 };
