/*
 * Draws one row of the chat overview: an icon or picture, a name and the unread count. `Teamchat`
 * settles who or what the row stands for, using the store and the texts of the current language,
 * and hands plain values to `ChatRow`. `ChatRow` handles the look and the presses, the same for
 * groups, categories and direct chats. A press goes to the caller's handler if there is one, and
 * otherwise opens the chat by its id.
 */
import { type TextStyle, View, type ViewStyle } from 'react-native';
import { haptic } from '@/core/helpers/haptic';
import { navigate } from '@/core/navigation/navigationService';
import { getSignedInUserIds } from '@/core/store/account/selectors';
import { useAppSelector } from '@/core/store/store';
import { useIsOnline } from '@/core/store/team/useIsOnline';
import { RowPress } from '@/design/buttons/RowPress';
import { Avatar } from '@/design/people/Avatar';
import { Text } from '@/design/text/Text';
import { MINI_HIT_SLOP } from '@/design/theme/constants';
import { deepMemo } from '@/design/theme/deepMemo';
import { useColours } from '@/design/theme/useColours';
import { isolate } from '@/i18n/format';
import { useLocalization } from '@/i18n/useLocalization';
import { getInitials, getNameString } from '@/model/names';
import type { TeamchatUser } from '@/model/teamChat';
import { OverviewCategories } from '../../logic/chatTypes';
import { TeamchatOverview } from './TeamchatOverview';
import { UnreadBadge } from './UnreadBadge';

type Props = {
  /**
   * Read only for the group variant, where null or undefined becomes an empty name. A direct row
   * builds its name from `member`.
   */
  title?: string | null;
  unreadCount: number;
  variant?: 'group' | 'direct';
  /** The other person of a direct chat. */
  member?: TeamchatUser;
  /** For a group its visibility, such as "PUBLIC"; for a category its name. */
  groupType: string;
  conversationId: string;
  /** Replaces the default action, which opens the chat. */
  onPress?: () => void;
  onLongPress?: () => void;
};

/** The row of a chat or of a category of chats. */
export const Teamchat = deepMemo(function Teamchat({ variant = 'group', member, title, ...rest }: Props) {
  const { t } = useLocalization();
  // The hooks stand above the early return for groups, because React needs the same hooks in the
  // same order on every render, even if `variant` changes.
  const isOnline = useIsOnline({ userID: member?.id });
  // `member` is checked first, so a row without one gives false and `member.id` is not read.
  const isSelf = useAppSelector((state) => !!member && getSignedInUserIds(state).id === member.id);
  if (variant === OverviewCategories.group) return <ChatRow {...rest} variant={variant} name={title ?? ''} />;

  // The empty object lets a direct row without a member render: all three values are then
  // undefined instead of the destructuring throwing.
  const { firstName, lastName, profilePicture } = member ?? {};
  const name = getNameString(t, firstName, lastName);
  return (
    <ChatRow
      {...rest}
      variant={variant}
      name={isSelf ? `${isolate(name)} ${t.teamchat.directs.withSelf()}` : name}
      picture={profilePicture}
      initials={getInitials(firstName, lastName)}
      isOnline={isOnline}
    />
  );
});

/**
 * `Teamchat` has already turned `title` and `member` into the name, picture and initials, so
 * `name` is required here and `variant` has no default.
 */
type RowProps = Omit<Props, 'title' | 'member'> & {
  variant: 'group' | 'direct';
  name: string;
  picture?: string | null;
  initials?: string;
  isOnline?: boolean;
};

function ChatRow({
  name,
  variant,
  groupType,
  picture,
  initials,
  isOnline,
  unreadCount,
  conversationId,
  onPress,
  onLongPress,
}: RowProps) {
  const { ink, softInk } = useColours();
  // Decides both the colour and the weight of the name: at 0 it is soft and regular, from 1 on it
  // is inked and semibold.
  const isUnread = unreadCount > 0;
  const color = isUnread ? ink : softInk;
  const press = () => {
    // A caller's handler replaces the haptic as well as the navigation, so it has to give its own
    // feedback if it wants some.
    if (onPress) return onPress();
    haptic.light();
    navigate('TeamchatChat', { id: conversationId, type: variant, isNestedChat: false });
  };
  return (
    <RowPress
      testID="TEAMCHAT_ROW"
      feedback="shrink"
      activeScale={0.99}
      hitSlop={BESIDE}
      onPress={press}
      onLongPress={onLongPress}
      style={$row}
    >
      <View style={$icon}>
        {variant === OverviewCategories.direct ? (
          <Avatar
            size={26}
            url={picture}
            initials={initials}
            withOnlineIndicator
            isOnline={isOnline}
            indicatorSize={12}
          />
        ) : (
          <TeamchatOverview type={groupType} color={color} />
        )}
      </View>
      <Text
        preset="Body mb"
        weight={isUnread ? 'semiBold' : 'regular'}
        numberOfLines={1}
        text={name}
        color={color}
        style={$name}
      />
      <UnreadBadge count={unreadCount} />
    </RowPress>
  );
}

/** Only sideways: there is no gap between the rows, so each would take presses from the one above it. */
const BESIDE = { left: MINI_HIT_SLOP.left, right: MINI_HIT_SLOP.right };

const $row: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  height: 40,
  marginHorizontal: 8,
  paddingHorizontal: 8,
};
/**
 * A fixed column, wider than the picture of 26 and the icon of 20, so names start at the same
 * place in both variants: 8 margin, 8 padding, 28 column and 10 margin make 54.
 */
const $icon: ViewStyle = { width: 28, marginRight: 10, alignItems: 'center' };
const $name: TextStyle = { flex: 1, marginRight: 8 };
