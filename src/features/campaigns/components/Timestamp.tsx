/*
 * Shows a sending time in a small coloured chip with a calendar icon. The ISO string becomes a
 * `CorvalineDate`, is formatted for campaigns and then placed in a translated label. Colours
 * follow the theme.
 */
import { View, type ViewStyle } from 'react-native';
import { CorvalineDate } from '@/core/helpers/CorvalineDate';
import { useTimeText } from '@/core/helpers/useTimeText';
import { icons } from '@/design/icons/icons';
import { Text } from '@/design/text/Text';
import { adaptable } from '@/design/theme/adaptable';
import { borders } from '@/design/theme/borders';
import { colors } from '@/design/theme/colors';
import { useTheme } from '@/design/theme/useTheme';
import { withAlpha } from '@/design/theme/withAlpha';
import { useLocalization } from '@/i18n/useLocalization';

const { orangeLight, orangeDark } = colors.darkmode;

/** The time at which a campaign is sent. */
export function Timestamp({ timestamp }: { timestamp: string }) {
  const { t } = useLocalization();
  const { key } = useTheme();
  const color = adaptable(key, orangeLight, orangeDark);
  // The two oranges swap roles with the theme: the one that does not colour the text fills the
  // chip. Where that is the light one, it is thinned to 24% opacity, so that the dark text stands
  // out.
  const backgroundColor = adaptable(key, orangeDark, withAlpha(orangeLight, 0.24));
  // The formatting is passed as a function, so `useTimeText` decides when it runs.
  const time = useTimeText(() => new CorvalineDate(timestamp).formatForCampaigns());
  return (
    <View style={[$chip, { backgroundColor }]}>
      <icons.calendarClock size={14} color={color} />
      <Text
        preset="Text xxs"
        weight="medium"
        numberOfLines={1}
        color={color}
        text={t.campaigns.timestamp(time)}
        style={$text}
      />
    </View>
  );
}

/**
 * `alignSelf` keeps the chip as wide as its content. In a column it would otherwise stretch across
 * the whole width.
 */
const $chip: ViewStyle = {
  height: 20,
  flexDirection: 'row',
  alignItems: 'center',
  alignSelf: 'flex-start',
  gap: 4,
  paddingHorizontal: 6,
  borderRadius: borders.sm,
};
const $text = { flexShrink: 1 };
