import type { TextStyle, ViewStyle } from 'react-native';
import { Press } from '@/design/buttons/Press';
import { Chip } from '@/design/shared/Chip';
import { $presets } from '@/design/text/presets';
import { Text } from '@/design/text/Text';
import { colors } from '@/design/theme/colors';
import { weights } from '@/design/theme/typography';
import { useColours } from '@/design/theme/useColours';
import { useLocalization } from '@/i18n/useLocalization';

type Props = { title: string; onPress: () => void; pending?: boolean };

/** The row of a workflow that can be started. `pending`: it is running already. */
export function Entrypoint({ title, onPress, pending = false }: Props) {
  const { t } = useLocalization();
  const { faintest, ink } = useColours();
  const color = pending ? faintest : ink;
  return (
    <Press feedback="dim" onPress={onPress} style={$row}>
      <Text preset="Body mb" numberOfLines={1} color={color} text={title} style={$title} />
      {pending && <Chip title={t.conversation.manualWorkflows.active()} style={$chip} textStyle={$chipText} />}
    </Press>
  );
}

const $row: ViewStyle = { height: 44, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 };
const $title: TextStyle = { flexShrink: 1 };
const $chip: ViewStyle = { backgroundColor: colors.darkmode.greenDark };
const $chipText: TextStyle = {
  ...$presets['Text xxs'],
  fontWeight: weights.medium,
  color: colors.darkmode.greenLight,
};
