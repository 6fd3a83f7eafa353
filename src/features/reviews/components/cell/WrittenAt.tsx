/*
 * Formats a time as a small hint. Without one, the text is empty and nothing is rendered; the
 * check comes first so that `CorvalineDate` is not created from a missing value.
 */
import { CorvalineDate } from '@/core/helpers/CorvalineDate';
import { useTimeText } from '@/core/helpers/useTimeText';
import { Text } from '@/design/text/Text';
import { text } from '@/design/text/textStyles';
import { useColours } from '@/design/theme/useColours';

/** The time of a review or of its reply. */
export function WrittenAt({ time }: { time?: string }) {
  const color = useColours().hint;
  const written = useTimeText(() => (time ? new CorvalineDate(time).formatForReviewModal() : ''));
  return written !== '' && <Text text={written} color={color} style={text.label} />;
}
