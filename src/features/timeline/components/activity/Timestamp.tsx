/*
 * Shows a date as a pill in the middle of the row, with colours that follow the theme.
 */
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

/** The date above the entries of a day. */
export const Timestamp = deepMemo(function Timestamp({ timestamp }: { timestamp: string }) {
  const { key } = useTheme();
  const { softInk } = useColours();
  const { t } = useLocalization();
  // The date is formatted inside a function, so useTimeText decides when to build the text.
  const text = useTimeText(() => new CorvalineDate(timestamp).formatForSectionHeader(t, true));
  // The first colour given to `adaptable` is for the dark theme, the second for the light one.
  const backgroundColor = adaptable(key, colors.lunar.dark150, colors.greyscale.grey910);
  return (
    <View style={$row}>
      <View style={[$pill, { backgroundColor }]}>
        <Text preset="Text xxs" text={text} numberOfLines={1} color={softInk} />
      </View>
    </View>
  );
});

/**
 * The margin of 24 above and 6 below sets the date closer to the entries it heads than to those
 * before it.
 */
const $row: ViewStyle = { alignItems: 'center', marginTop: 24, marginBottom: 6 };
const $pill: ViewStyle = { borderRadius: 24, paddingVertical: 4, paddingHorizontal: 12 };
