/*
 * Draws one pressable row from plain props: avatar, a column of texts, and the unread badge. It
 * holds no state and leaves the reaction to a press to its parent. The time and the second line
 * are left out when there is nothing to show in them.
 */
import { type TextStyle, View, type ViewStyle } from 'react-native';
import { CorvalineDate } from '@/core/helpers/CorvalineDate';
import { Press } from '@/design/buttons/Press';
import { Avatar } from '@/design/people/Avatar';
import { Text } from '@/design/text/Text';
import { borders } from '@/design/theme/borders';
import { deepMemo } from '@/design/theme/deepMemo';
import { useColours } from '@/design/theme/useColours';
import { UnreadBadge } from './overview/UnreadBadge';

type Props = {
  title: string;
  description?: string;
  timestamp?: string;
  count: number;
  initials: string;
  avatar?: string | null;
  onPress: () => void;
};

/** The card of a direct chat: the other person and the last message. */
export const DirectPreview = deepMemo(function DirectPreview({
  title,
  description = '',
  timestamp,
  count,
  initials,
  avatar,
  onPress,
}: Props) {
  const { hint, ink, surface: borderColor } = useColours();
  // A description of nothing but spaces becomes empty here, so it takes up no line and no gap.
  const text = description.trim();
  return (
    <Press
      testID="DIRECT_PREVIEW"
      feedback="shrink"
      activeScale={0.995}
      onPress={onPress}
      style={[$card, { borderColor }]}
    >
      <Avatar size={32} initials={initials} url={avatar} />
      <View style={$content}>
        <View style={$line}>
          <Text preset="Text sm" weight="semiBold" numberOfLines={1} text={title} color={ink} style={$title} />
          {!!timestamp && <Text preset="Text xxs" text={new CorvalineDate(timestamp).hhmm()} color={hint} />}
        </View>
        {!!text && <Text preset="Text sm" weight="regular" text={text} color={hint} />}
      </View>
      <UnreadBadge count={count} />
    </Press>
  );
});

const $card: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  paddingVertical: 14,
  paddingHorizontal: 16,
  borderWidth: 1,
  borderRadius: borders.stack,
};
/**
 * The column takes the width that the avatar and the badge leave.
 */
const $content: ViewStyle = { flex: 1, minWidth: 0, gap: 2, marginLeft: 10, marginRight: 17 };
const $line: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 6 };
const $title: TextStyle = { flexShrink: 1, maxWidth: '85%' };
