/*
 * Shows a link in the accent colour with the number of replies that a thread has beyond the listed
 * ones, and runs the given handler when it is pressed.
 */
import type { ViewStyle } from 'react-native';
import { withHaptic } from '@/core/helpers/withHaptic';
import { toShownCount } from '@/design/badge/Badge';
import { Press } from '@/design/buttons/Press';
import { Text } from '@/design/text/Text';
import { MEDIUM_HIT_SLOP } from '@/design/theme/constants';
import { useColours } from '@/design/theme/useColours';
import { useLocalization } from '@/i18n/useLocalization';

/** The link to the replies that the list leaves out. */
export function More({ count, onPress }: { count: number; onPress: () => void }) {
  const { t } = useLocalization();
  const { accent } = useColours();
  // The caller passes the total minus the replies it shows: 3 of 3 gives 0, and a missing total
  // counts as 0, which gives -3.
  if (count <= 0) return null;
  return (
    <Press feedback="dim" hitSlop={MEDIUM_HIT_SLOP} onPress={withHaptic(onPress)} style={$line}>
      <Text preset="Text sm" weight="semiBold" text={t.teamchat.threads.more(toShownCount(count))} color={accent} />
    </Press>
  );
}

const $line: ViewStyle = { alignSelf: 'flex-start', marginTop: 12, marginBottom: 4, marginLeft: 16 };
