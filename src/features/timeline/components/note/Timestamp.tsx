/*
 * Formats a timestamp as a time of day in small text, which callers can restyle but not reword.
 */
import { CorvalineDate } from '@/core/helpers/CorvalineDate';
import { Text, type TextProps } from '@/design/text/Text';
import { colors } from '@/design/theme/colors';
import { deepMemo } from '@/design/theme/deepMemo';

/** The time of day at which a note was written. */
export const Timestamp = deepMemo(function Timestamp({
  timestamp,
  ...rest
}: Omit<TextProps, 'text'> & { timestamp?: string }) {
  // A missing timestamp gives an empty text and does not reach `CorvalineDate`.
  const time = timestamp ? new CorvalineDate(timestamp).getFormattedTime(true) : '';
  return <Text preset="Text xs" align="right" color={colors.note.darkest} {...rest} text={time} />;
});
