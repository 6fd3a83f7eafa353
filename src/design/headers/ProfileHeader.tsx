/*
 * Shows the signed-in user at the top of the profile tab: picture or initials, title and a
 * coloured chip with the role. The user comes from the store and not from props, so `ScreenHeader`
 * can offer this as a component without any. `ScreenHeader` imports it on demand, and a static
 * import from elsewhere would undo that split. The chip takes its colours from the tables in
 * `roleColors.ts`, according to the theme.
 */
import { type TextStyle, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { withHaptic } from '@/core/helpers/withHaptic';
import { openBottomSheet } from '@/core/navigation/navigationService';
import { useCurrentUser } from '@/core/store/team/useCurrentUser';
import { useLocalization } from '@/i18n/useLocalization';
import { getInitials, getProfileTitle } from '@/model/names';
import { type Role, Roles } from '@/model/people';
import { Press } from '../buttons/Press';
import { Avatar } from '../people/Avatar';
import { Chip } from '../shared/Chip';
import { Divider } from '../stackSheet/Divider';
import { Text } from '../text/Text';
import { text } from '../text/textStyles';
import { adaptable } from '../theme/adaptable';
import { colors } from '../theme/colors';
import { useColours } from '../theme/useColours';
import { useTheme } from '../theme/useTheme';
import { LightModeRoleColors, RoleColors } from './roleColors';

/**
 * Needs nothing from the component, so it is built once for the module.
 */
const editProfile = withHaptic(() => openBottomSheet('EditProfile'));

/** The top of the profile tab. A press on the picture opens the profile editor. */
export function ProfileHeader() {
  const { t } = useLocalization();
  const { avatar, ground, ink, surface } = useColours();
  const { top } = useSafeAreaInsets();
  const user = useCurrentUser();
  const title = getProfileTitle(t, user);
  // The header reaches up behind the status bar and pads its content down by the safe area. Where
  // that inset is 0, the padding is 20 instead: a `top` of 47 gives 47, a `top` of 0 gives 20.
  return (
    <View style={[$bar, { backgroundColor: ground, paddingTop: top || 20 }]}>
      <View style={$row}>
        <Press feedback="shrink" activeScale={0.96} onPress={editProfile} label={t.editProfile.title()}>
          <Avatar
            size={45}
            url={user.profilePicture}
            initials={getInitials(user.firstName, user.lastName)}
            style={{ backgroundColor: avatar }}
            textStyle={[text.profileInitials, { color: colors.text.primary }]}
          />
        </Press>
        <View style={$texts}>
          <Text
            role="heading"
            text={title}
            numberOfLines={1}
            ellipsizeMode="tail"
            style={[text.profileHeaderTitle, $title, { color: ink }]}
          />
          {user.role && <RoleChip role={user.role} />}
        </View>
      </View>
      <Divider style={[$line, { backgroundColor: surface }]} />
    </View>
  );
}

/**
 * The chip with the user's role. It is a component of its own, so its hooks run without a
 * condition although the header shows it just for users that have a role.
 */
function RoleChip({ role }: { role: Role }) {
  const { t } = useLocalization();
  const { key } = useTheme();
  // Picks the table of the theme first and then the role's entry. The tables are partial, so
  // `look` can be undefined; the chip then falls back to the primary background and text colours.
  const look = adaptable(key, RoleColors, LightModeRoleColors)[role];
  // An ordinary user is shown as a translated "member", in capitals to match the other roles.
  // Those appear as their raw value, such as `ADMIN`, and are not translated.
  return (
    <Chip
      title={role === Roles.user ? t.common.member().toUpperCase() : role}
      style={[$chip, { backgroundColor: look?.background ?? colors.background.primary }]}
      textStyle={[text.inboxChip, $role, { color: look?.text ?? colors.text.primary }]}
    />
  );
}

const $bar: ViewStyle = { zIndex: 100 };
const $row: ViewStyle = { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 };
/**
 * Spreads the title and the chip over a height of 47, close to the 45 of the picture: the title
 * sits at the top, the chip at the bottom. A chip of 20 leaves 27 for the title. `flex-start`
 * keeps the chip as wide as its text; otherwise it would stretch over the whole column.
 */
const $texts: ViewStyle = {
  flex: 1,
  height: 47,
  marginLeft: 12,
  alignItems: 'flex-start',
  justifyContent: 'space-between',
};
/**
 * Applied after the shared text style. A longer title ends in an ellipsis.
 */
const $title: TextStyle = { maxWidth: '95%' };
const $chip: ViewStyle = { height: 20, justifyContent: 'center' };
/**
 * A line of 16 without padding of its own fits into the chip's height of 20, with 2 to spare above
 * and below.
 */
const $role: TextStyle = { lineHeight: 16, paddingVertical: 0 };
const $line: ViewStyle = { height: 1, width: '100%', marginTop: 12 };
