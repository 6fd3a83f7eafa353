/*
 * Draws one person as a row with avatar, name and, in the variant "select", a check box. The
 * caller passes the names and the picture, while the row looks up by `user.id` whether the person
 * is online and is the signed-in user. The whole row is one pressable element, which carries the
 * role and the checked state.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { getSignedInUserIds } from '@/core/store/account/selectors';
import { useAppSelector } from '@/core/store/store';
import { useIsOnline } from '@/core/store/team/useIsOnline';
import { isolate } from '@/i18n/format';
import { useLocalization } from '@/i18n/useLocalization';
import { getInitials, getNameString } from '@/model/names';
import { Press } from '../buttons/Press';
import { Checkbox, type CheckboxProps } from '../shared/Checkbox';
import { Text } from '../text/Text';
import { text } from '../text/textStyles';
import { borders } from '../theme/borders';
import { deepMemo } from '../theme/deepMemo';
import { weights } from '../theme/typography';
import { useColours } from '../theme/useColours';
import { Avatar } from './Avatar';

export type MemberProps = {
  user: { id: string; firstName?: string | null; lastName?: string | null; profilePicture?: string | null };
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  /** "select" shows a check box at the end. */
  variant?: 'default' | 'select';
  /**
   * Has an effect only with "select". Its `checked` also goes to the row, so that screen readers
   * hear the state that the box shows.
   */
  checkbox?: CheckboxProps;
  /** Adds "(You)" to the name of the signed-in user. */
  withSelfHighlight?: boolean;
  withOnlineIndicator?: boolean;
  testID?: string;
};

export const Member = deepMemo(function Member({
  user,
  onPress,
  style,
  variant = 'default',
  checkbox,
  withSelfHighlight = false,
  withOnlineIndicator = true,
  testID,
}: MemberProps) {
  const { t } = useLocalization();
  const { avatar, ink } = useColours();
  // Read even if the indicator is off, because a hook may not be called conditionally.
  const isOnline = useIsOnline({ userID: user.id });
  const isSelf = useAppSelector(getSignedInUserIds).id === user.id;
  const isSelect = variant === 'select';
  // A row without `onPress` must not be announced as a button.
  const usualRole = onPress ? 'button' : 'none';
  const name = getNameString(t, user.firstName, user.lastName);
  return (
    <Press
      onPress={onPress}
      role={isSelect ? 'checkbox' : usualRole}
      checked={isSelect ? checkbox?.checked : undefined}
      testID={testID}
      style={[$row, style]}
    >
      <View style={$avatar}>
        <Avatar
          size={32}
          url={user.profilePicture}
          initials={getInitials(user.firstName, user.lastName)}
          withOnlineIndicator={withOnlineIndicator}
          isOnline={isOnline}
          indicatorSize={14}
          style={{ backgroundColor: avatar }}
          textStyle={$initials}
        />
      </View>
      <Text
        text={withSelfHighlight && isSelf ? `${isolate(name)} ${t.teamchat.directs.withSelf()}` : name}
        numberOfLines={1}
        color={ink}
        style={[text.listItemGroup, $name]}
      />
      {isSelect && <Checkbox {...checkbox} />}
    </Press>
  );
});

const $row: ViewStyle = { height: 48, width: '100%', flexDirection: 'row', alignItems: 'center' };
const $avatar: ViewStyle = { width: 32, height: 32, borderRadius: borders.xxl, marginRight: 12 };
/**
 * Comes after the avatar's own text style, so this weight wins there.
 */
const $initials: TextStyle = { ...text.initials, fontWeight: weights.medium };
/**
 * Takes the width that is left, so a long name is cut and the check box stays at the end.
 */
const $name: TextStyle = { flex: 1, marginRight: 10 };
