/*
 * Shows a warning with a retry link under a failed mail. It keeps no state and does not send
 * anything itself: the press gives haptic feedback and calls `onRetry`, and the mail row decides
 * by the delivery status whether the notice is there.
 */
import { View, type ViewStyle } from 'react-native';
import { withHaptic } from '@/core/helpers/withHaptic';
import { Press } from '@/design/buttons/Press';
import { Icon } from '@/design/icons/Icon';
import { Text } from '@/design/text/Text';
import { colors } from '@/design/theme/colors';
import { MEDIUM_HIT_SLOP } from '@/design/theme/constants';
import { spacing } from '@/design/theme/spacing';
import { useColours } from '@/design/theme/useColours';
import { useLocalization } from '@/i18n/useLocalization';

/** The notice below a mail that could not be sent, with a button to try again. */
export function EmailFailedNotice({ onRetry }: { onRetry: () => void }) {
  const { accent } = useColours();
  const { t } = useLocalization();
  // The texts are functions, so they are called where they are shown.
  const texts = t.conversation.timeline.email.failedToSend;
  return (
    <View style={$row}>
      <Icon name="circleAlert" size={18} color={colors.lunar.alert} />
      <View style={$lines}>
        <Text text={texts.title()} numberOfLines={1} preset="Text xs" weight="medium" color={colors.lunar.alert} />
        <Press onPress={withHaptic(onRetry)} hitSlop={MEDIUM_HIT_SLOP} style={$retry}>
          <Text text={texts.retry()} preset="Text xs" weight="medium" decoration="link" color={accent} />
        </Press>
      </View>
    </View>
  );
}

const $row: ViewStyle = { flexDirection: 'row', gap: spacing.xxs, paddingTop: spacing.xxs, paddingHorizontal: 4 };
/**
 * Takes the width left by the icon, so a long title is cut off instead of running out of the row.
 */
const $lines: ViewStyle = { flex: 1 };
/**
 * Without this the button would stretch over the whole column, and a press far beside the words
 * would send the mail again.
 */
const $retry: ViewStyle = { alignSelf: 'flex-start' };
