import type { ViewStyle } from 'react-native';
import { withHaptic } from '@/core/helpers/withHaptic';
import { Press } from '@/design/buttons/Press';
import { Text } from '@/design/text/Text';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { MEDIUM_HIT_SLOP } from '@/design/theme/constants';
import { useTheme } from '@/design/theme/useTheme';
import { useLocalization } from '@/i18n/useLocalization';

const MOST = 99;

/** Leads to the replies that the list leaves out. */
export function More({ count, onPress }: { count: number; onPress: () => void }) {
  const { t } = useLocalization();
  const { key } = useTheme();
  if (count <= 0) return null;
  return (
    <Press feedback="dim" hitSlop={MEDIUM_HIT_SLOP} onPress={withHaptic(onPress)} style={$line}>
      <Text
        preset="Text sm"
        weight="semiBold"
        text={t.teamchat.threads.more(count > MOST ? `${MOST}+` : count)}
        color={adaptable(key, colors.primary.blue480, colors.primary.primary560)}
      />
    </Press>
  );
}

const $line: ViewStyle = { alignSelf: 'flex-start', marginTop: 12, marginBottom: 4, marginLeft: 16 };
