/*
 * Supplies the two parts of a team chat header that have logic or labels of their own: the picture
 * with its online indicator, and the menu button. `TeamchatHeader` places them and passes in the
 * chat's type, the partner and the press handler; the online state comes from the store.
 */
import { useIsOnline } from '@/core/store/team/useIsOnline';
import { useControlLabels } from '@/i18n/controlLabels';
import { ConversationType } from '@/model/conversation';
import { getInitials } from '@/model/names';
import { Press } from '../buttons/Press';
import { icons } from '../icons/icons';
import { Avatar } from '../people/Avatar';
import { colors } from '../theme/colors';
import { SUPER_BIG_HIT_SLOP } from '../theme/constants';
import { deepMemo } from '../theme/deepMemo';
import { typography } from '../theme/typography';
import { useColours } from '../theme/useColours';

/**
 * Every field is optional, so an empty object is a valid partner. `Icon` relies on this for its
 * default.
 */
export type TeamchatPartner = { id?: string; firstName?: string; lastName?: string; profileImageUrl?: string | null };
type IconProps = { type?: string; member?: TeamchatPartner };

/** The picture of the other user in a direct chat. Groups have none. */
const Icon = deepMemo(function Icon({ type, member = {} }: IconProps) {
  // Runs before the return for groups, because React needs the same hooks in each render of a
  // component. The id can therefore be undefined here.
  const isOnline = useIsOnline({ userID: member.id });
  if (type === ConversationType.TeamChatGroup) return null;
  // The names may be undefined and go to `getInitials` as they are. The background is the same in
  // both themes, as it does not come from `useColours`.
  return (
    <Avatar
      size={32}
      url={member.profileImageUrl}
      initials={getInitials(member.firstName, member.lastName)}
      style={{ backgroundColor: colors.lunar.dark150 }}
      textStyle={{ fontWeight: typography.weights.medium }}
      withOnlineIndicator
      isOnline={isOnline}
      indicatorSize={14}
    />
  );
});

/**
 * The button with the three dots. It has no text, so screen readers depend on the label. What
 * opens is up to `onPress`.
 */
const ActionButton = deepMemo(function ActionButton({ onPress }: { onPress?: () => void }) {
  const { ink } = useColours();
  const labels = useControlLabels();
  return (
    <Press onPress={onPress} hitSlop={SUPER_BIG_HIT_SLOP} label={labels.openMenu}>
      <icons.ellipsis width={28} height={28} color={ink} />
    </Press>
  );
});

/**
 * Grouped in one object, so that a use reads `TeamchatHeaderParts.Icon` and is not mistaken for
 * the general `Icon` of the design folder.
 */
export const TeamchatHeaderParts = { Icon, ActionButton };
