/*
 * Draws a row of one text with up to two lines beside it, as `variant` decides. "default" puts a
 * short line before the date and a long one after it, "new" puts one long line before the word,
 * and "text-only" leaves the date alone. The alert colour is used for both line and text of "new".
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { CorvalineDate } from '@/core/helpers/CorvalineDate';
import { useTimeText } from '@/core/helpers/useTimeText';
import { Divider } from '@/design/stackSheet/Divider';
import { Text } from '@/design/text/Text';
import { useTitleCase } from '@/design/text/useTitleCase';
import { colors } from '@/design/theme/colors';
import { deepMemo } from '@/design/theme/deepMemo';
import { useColours } from '@/design/theme/useColours';
import { useLocalization } from '@/i18n/useLocalization';

type Props = {
  timestamp?: string;
  /** "new" is the divider above the first unread entry; "text-only" has no line. */
  variant?: 'default' | 'new' | 'text-only';
  style?: StyleProp<ViewStyle>;
};

/** A line with the date of the entries below it, or with the word "new". */
export const TeamchatTimestamp = deepMemo(function TeamchatTimestamp({ timestamp, variant = 'default', style }: Props) {
  const { hint, line } = useColours();
  const { t } = useLocalization();
  const isNew = variant === 'new';
  const lineColor = isNew ? colors.lunar.alert : line;
  const color = isNew ? colors.lunar.alert : hint;
  // The hook runs for "new" too, which shows its own word and may have no timestamp. The empty
  // string covers that case.
  const day = useTimeText(() => (timestamp ? new CorvalineDate(timestamp).formatForSectionHeader(t, true) : ''));
  const $line = { height: 1, backgroundColor: lineColor };
  return (
    <View style={[$row, !isNew && $apart, style]}>
      {variant === 'default' && <Divider style={[$line, $short]} />}
      {isNew && <Divider style={[$line, $rest]} />}
      <Text
        preset="Text xxs"
        align="left"
        transform={useTitleCase()}
        text={isNew ? t.common.new() : day}
        numberOfLines={1}
        color={color}
      />
      {variant === 'default' && <Divider style={[$line, $rest]} />}
    </View>
  );
});

const $row: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  width: '100%',
  height: 24,
  gap: 8,
  paddingRight: 10,
};
/**
 * Margins come on top of the height: a dated row takes 24 + 8 + 8 = 40, while a "new" row stays at
 * 24 unless `style` changes it.
 */
const $apart: ViewStyle = { marginVertical: 8 };
const $short: ViewStyle = { width: 8 };
/**
 * The long line takes the width that the text and the short line leave.
 */
const $rest: ViewStyle = { flex: 1 };
