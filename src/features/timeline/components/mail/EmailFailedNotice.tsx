import { View, type ViewStyle } from 'react-native';
import { Icon } from '@/design/icons/Icon';
import { Text } from '@/design/text/Text';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { spacing } from '@/design/theme/spacing';
import { useTheme } from '@/design/theme/useTheme';
import { useLocalization } from '@/i18n/useLocalization';

/** Under a mail that did not go out. */
export function EmailFailedNotice() {
  const { key } = useTheme();
  const { t } = useLocalization();
  const texts = t.conversation.timeline.email.failedToSend;
  return (
    <View style={$row}>
      <Icon name="circleAlert" size={18} color={colors.lunar.alert} />
      <View style={$lines}>
        <Text text={texts.title()} numberOfLines={1} preset="Text xs" weight="medium" color={colors.lunar.alert} />
        <Text
          text={texts.retry()}
          preset="Text xs"
          weight="medium"
          decoration="link"
          color={adaptable(key, colors.primary.blue480, colors.primary.primary560)}
        />
      </View>
    </View>
  );
}

const $row: ViewStyle = { flexDirection: 'row', gap: spacing.xxs, paddingTop: spacing.xxs, paddingHorizontal: 4 };
const $lines: ViewStyle = { flex: 1 };
