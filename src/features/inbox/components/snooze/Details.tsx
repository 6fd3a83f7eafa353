import { View, type ViewStyle } from 'react-native';
import { CorvalineDate } from '@/core/helpers/CorvalineDate';
import { useTimeText } from '@/core/helpers/useTimeText';
import { Text } from '@/design/text/Text';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { deepMemo } from '@/design/theme/deepMemo';
import { useColours } from '@/design/theme/useColours';
import { useTheme } from '@/design/theme/useTheme';
import { useLocalization } from '@/i18n/useLocalization';
import type { SnoozeReminder } from '@/model/conversation';
import { getSnoozeLeft } from '@/model/snoozeTimes';

type Props = { reminder?: Partial<SnoozeReminder> | null };

/** Shows when the reminder is, and how long until then. Empty without a reminder, such as after it was deleted. */
export const Details = deepMemo(function Details({ reminder }: Props) {
  const { t } = useLocalization();
  const { key } = useTheme();
  const { hint } = useColours();
  const time = reminder?.snoozeReminderAt;
  const written = useTimeText(() => (time ? new CorvalineDate(time).getSnoozeTime('full') : ''));
  const left = useTimeText(() => {
    if (!time) return '';
    const { unit, count } = getSnoozeLeft(time);
    return t.inbox.snooze.details[unit](count);
  });
  return (
    <View style={$card}>
      <Text
        preset="Display xxs"
        weight="semiBold"
        numberOfLines={1}
        text={left}
        color={adaptable(key, colors.darkmode.orangeLight, colors.lightmode.text.warning)}
      />
      <Text preset="Text sm" weight="regular" numberOfLines={1} text={written} color={hint} />
    </View>
  );
});

const $card: ViewStyle = {
  height: 82,
  justifyContent: 'center',
  alignItems: 'flex-start',
  gap: 4,
  paddingHorizontal: 16,
};
