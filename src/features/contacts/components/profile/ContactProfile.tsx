/*
 * Centres a large avatar above the name, which is marked as a heading and may run over four lines
 * before it is cut. The avatar gets either initials or the user icon, and its background follows
 * the theme.
 */
import { type TextStyle, View, type ViewStyle } from 'react-native';
import { icons } from '@/design/icons/icons';
import { Avatar } from '@/design/people/Avatar';
import { Text } from '@/design/text/Text';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { useColours } from '@/design/theme/useColours';
import { useTheme } from '@/design/theme/useTheme';

/**
 * Empty initials are a valid input: they bring up the user icon, while any other text leaves the
 * icon out.
 */
type Props = { initials: string; name: string };

/** The picture and the name at the top of the profile. */
export function ContactProfile({ initials, name }: Props) {
  const { key } = useTheme();
  const { ink } = useColours();
  const backgroundColor = adaptable(key, colors.lunar.dark230, colors.lightmode.text.lightGrey);
  return (
    <View style={$column}>
      <Avatar
        size={80}
        initials={initials}
        Icon={initials ? undefined : icons.user}
        textStyle={$initials}
        style={{ backgroundColor }}
      />
      <Text role="heading" preset="Display xs" align="center" numberOfLines={4} text={name} color={ink} style={$name} />
    </View>
  );
}

const $column: ViewStyle = { alignItems: 'center' };
/**
 * Sized for the avatar of 80; change the two together.
 */
const $initials: TextStyle = { fontSize: 28, lineHeight: 36 };
const $name: TextStyle = { marginTop: 12 };
