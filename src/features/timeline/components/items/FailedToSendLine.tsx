/*
 * Draws one line of text with an alert icon for a message that could not be sent; words and
 * colours come from hooks and constants, so the row passes nothing in.
 */
import { memo } from 'react';
import { View, type ViewStyle } from 'react-native';
import { icons } from '@/design/icons/icons';
import { Text } from '@/design/text/Text';
import { colors } from '@/design/theme/colors';
import { useColours } from '@/design/theme/useColours';
import { useLocalization } from '@/i18n/useLocalization';

/** `memo` without props: it never renders again together with its row. */
export const FailedToSendLine = memo(function FailedToSendLine() {
  // `memo` stops only renders that come from the parent. Changes these hooks subscribe to still
  // get through.
  const { softInk: color } = useColours();
  const { t } = useLocalization();
  return (
    <View style={$line}>
      <Text
        preset="Text xxs"
        weight="medium"
        text={t.conversation.timeline.usual.failedToSend.title()}
        numberOfLines={1}
        color={color}
        style={$text}
      />
      <icons.circleAlert size={15} color={colors.lunar.alert} strokeWidth={2.2} />
    </View>
  );
});

const $line: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 4, marginTop: 4 };
/**
 * A long translation is cut short here instead of pushing the icon out of the row.
 */
const $text = { flexShrink: 1 };
