import { CorvalineDate } from '@/core/helpers/CorvalineDate';
import { useTimeText } from '@/core/helpers/useTimeText';
import { Text } from '@/design/text/Text';
import { text } from '@/design/text/text';
import { useColours } from '@/design/theme/useColours';
import { useLocale } from '@/i18n/useLocale';

/** The time of a review or of its reply. */
export function WrittenAt({ time }: { time?: string }) {
  const locale = useLocale();
  const written = useTimeText(() => (time ? new CorvalineDate(time, locale).formatForReviewModal() : ''));
  return <Text text={written} color={useColours().hint} style={text.label} />;
}
