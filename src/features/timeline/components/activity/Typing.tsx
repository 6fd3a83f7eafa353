/*
 * Reads the typing members of one conversation from the store and draws a row for each: a bubble
 * with dots, then the avatar, along the right edge. The `type` of a member tells whether a note or
 * a message is being written, which sets the colours of the bubble.
 */
import { View, type ViewStyle } from 'react-native';
import { useTypingUsers } from '@/core/store/typing/typing';
import { TypingDots } from '@/design/motion/TypingDots';
import { Avatar } from '@/design/people/Avatar';
import { $presets } from '@/design/text/presets';
import { adaptable } from '@/design/theme/adaptable';
import { borders } from '@/design/theme/borders';
import { colors } from '@/design/theme/colors';
import { deepMemo } from '@/design/theme/deepMemo';
import { typography } from '@/design/theme/typography';
import { useTheme } from '@/design/theme/useTheme';
import { getInitials } from '@/model/names';

/** Shows the members who are typing in the conversation. */
export const Typing = deepMemo(function Typing({ conversationId }: { conversationId: string }) {
  const members = useTypingUsers(conversationId);
  // Without this return, an empty column would still take up its top padding of 10.
  if (members.length === 0) return null;
  return (
    <View style={$column}>
      {members.map(({ userId, type, firstName, lastName, profilePicture }) => (
        <View key={userId} style={$row}>
          <Bubble isNote={type === 'NOTE'} />
          <Avatar
            size={26}
            url={profilePicture}
            initials={getInitials(firstName, lastName)}
            textStyle={$initials}
            style={$avatar}
          />
        </View>
      ))}
    </View>
  );
});

/** A bubble with moving dots, in the colour of a note or of a message. */
function Bubble({ isNote }: { isNote: boolean }) {
  const { key } = useTheme();
  // In each pair the dark theme's colour comes first.
  const backgroundColor = isNote
    ? adaptable(key, colors.darkmode.note.light, colors.note.note)
    : adaptable(key, colors.primary.blue480, colors.primary.blue900);
  // The dots of a note have the same colour in both themes. Only those of a message adapt.
  const color = isNote
    ? colors.darkmode.note.dark
    : adaptable(key, colors.primary.blue300, colors.lightmode.text.black);
  return (
    <View style={[$bubble, { backgroundColor }]}>
      <TypingDots size={5} color={color} />
    </View>
  );
}

/**
 * Rows are as wide as their content, so `flex-end` moves them to the right edge.
 */
const $column: ViewStyle = { alignItems: 'flex-end', gap: 4, paddingTop: 10, paddingHorizontal: 10 };
const $row: ViewStyle = { flexDirection: 'row', alignItems: 'flex-end', gap: 4 };
const $avatar: ViewStyle = { backgroundColor: colors.lunar.dark230 };
/**
 * The weight comes after the spread so that it replaces the one of the preset.
 */
const $initials = { ...$presets['Text xxs'], fontWeight: typography.weights.medium };
/**
 * The specific radius wins over the general one, so only the lower right corner, next to the
 * avatar, is square.
 */
const $bubble: ViewStyle = {
  width: 42,
  height: 28,
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  gap: 4,
  borderRadius: borders.lg,
  borderBottomRightRadius: 0,
};
