/*
 * Shows the current user's picture, name and online state above a thin line. The user comes from
 * the team store's hook, so the header redraws when that hook delivers new values. The picture and
 * the texts are two separate presses that share one handler, which leads to the profile.
 */
import { View, type ViewStyle } from 'react-native';
import { closeDrawer, jumpTo } from '@/core/navigation/navigationService';
import { useCurrentUser } from '@/core/store/team/useCurrentUser';
import { useLocalization } from '@/i18n/useLocalization';
import { getInitials, getNameString } from '@/model/names';
import { Press } from '../buttons/Press';
import { Avatar } from '../people/Avatar';
import { getColor } from '../shared/avatarColors';
import { Divider } from '../stackSheet/Divider';
import { Text } from '../text/Text';
import { colors } from '../theme/colors';
import { MEDIUM_HIT_SLOP } from '../theme/constants';
import { typography } from '../theme/typography';
import { useColours } from '../theme/useColours';

/**
 * Two steps, since leaving for the profile and closing the drawer are separate requests to the
 * navigation service. It uses no hooks and so can stay outside of the component. "Profile" is the
 * name of a route and must match it exactly.
 */
const openProfile = () => {
  closeDrawer();
  jumpTo('Profile');
};

/** The top of the inbox's drawer: the signed-in user, with a press opening their profile. */
export function DrawerHeader() {
  const { t } = useLocalization();
  const { ink: color, softLine } = useColours();
  // The two names feed the full name, the initials and the avatar's background colour, so a change
  // to either can alter all three. The online state sets the avatar's indicator, the wording and
  // the colour of the second line.
  const { firstName, lastName, profilePicture, isOnline } = useCurrentUser();
  const name = getNameString(t, firstName, lastName);
  return (
    <View>
      <View testID="DRAWER_HEADER" style={$row}>
        <Press feedback="shrink" onPress={openProfile} isHidden>
          <Avatar
            size={32}
            url={profilePicture}
            initials={getInitials(firstName, lastName)}
            style={{ backgroundColor: getColor(firstName, lastName) }}
            textStyle={{ fontWeight: typography.weights.regular }}
            withOnlineIndicator
            isOnline={isOnline}
            indicatorSize={15}
          />
        </Press>
        <Press onPress={openProfile} hitSlop={MEDIUM_HIT_SLOP} style={$texts}>
          <Text text={name} preset="Body" weight="semiBold" color={color} numberOfLines={1} />
          <Text
            text={t.common.isOnline(isOnline)}
            transform="lowercase"
            preset="Text xs"
            weight="regular"
            color={isOnline ? colors.success.default : color}
          />
        </Press>
      </View>
      <Divider style={{ height: 1, backgroundColor: softLine }} />
    </View>
  );
}

/**
 * There is padding at the sides and the bottom but none at the top, so room for the status bar has
 * to come from the drawer around it.
 */
const $row: ViewStyle = { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16, paddingBottom: 16 };
/**
 * Takes the width left beside the picture, so a long name is cut to its one line instead of
 * running out of the row, and the empty space after a short name can be pressed too.
 */
const $texts: ViewStyle = { flex: 1, marginLeft: 12 };
