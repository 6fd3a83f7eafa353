import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { Press } from '@/design/buttons/Press';
import { Checkbox, type CheckboxProps } from '@/design/shared/Checkbox';
import { Text } from '@/design/text/Text';
import { text } from '@/design/text/textStyles';
import { colors } from '@/design/theme/colors';
import { deepMemo } from '@/design/theme/deepMemo';
import { useColours } from '@/design/theme/useColours';
import { useLocalization } from '@/i18n/useLocalization';
import type { V2Chat } from '@/model/teamChat';
import { TeamchatOverview } from '../overview/TeamchatOverview';

type Props = {
  v2Group: Pick<V2Chat, 'name' | 'visibilityStatus' | 'isUserInMembers'>;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  /** "select" shows a checkbox at the end of the row. "default" marks a group that the user would join. */
  variant?: 'default' | 'select';
  checkbox?: CheckboxProps;
};

/** The row of a group in a list of groups and people. */
export const Group = deepMemo(function Group({ v2Group, onPress, style, variant = 'default', checkbox }: Props) {
  const { t } = useLocalization();
  const { accent, ink } = useColours();
  const { name, visibilityStatus, isUserInMembers } = v2Group;
  const isSelect = variant === 'select';
  return (
    <Press
      onPress={onPress}
      role={isSelect ? 'checkbox' : 'button'}
      checked={isSelect ? checkbox?.checked : undefined}
      style={[$row, style]}
    >
      <View style={$icon}>
        <TeamchatOverview
          type={visibilityStatus === 'CLOSED' ? 'CLOSED' : 'PUBLIC'}
          size={24}
          color={colors.lunar.dark500}
        />
      </View>
      <Text text={name ?? ''} numberOfLines={1} color={ink} style={[text.listItemGroup, $name]} />
      {!isSelect && !isUserInMembers && (
        <Text
          preset="Text sm"
          weight="semiBold"
          numberOfLines={1}
          text={t.teamChat.newChatModal.join()}
          color={accent}
        />
      )}
      {isSelect && <Checkbox {...checkbox} />}
    </Press>
  );
});

const $row: ViewStyle = { height: 48, width: '100%', flexDirection: 'row', alignItems: 'center' };
/** As wide as the picture of a person, so that all names are aligned. */
const $icon: ViewStyle = { width: 32, alignItems: 'center', marginRight: 12 };
const $name: TextStyle = { flex: 1, marginRight: 10 };
