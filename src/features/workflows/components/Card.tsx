import { View, type ViewStyle } from 'react-native';
import { CorvalineDate } from '@/core/helpers/CorvalineDate';
import { useTimeText } from '@/core/helpers/useTimeText';
import { Text } from '@/design/text/Text';
import { adaptable } from '@/design/theme/adaptable';
import { borders } from '@/design/theme/borders';
import { colors } from '@/design/theme/colors';
import { deepMemo } from '@/design/theme/deepMemo';
import { useColours } from '@/design/theme/useColours';
import { useTheme } from '@/design/theme/useTheme';
import { useLocalization } from '@/i18n/useLocalization';
import type { WorkflowRun } from '@/model/workflow';
import { Status } from './Status';
import { Stop } from './Stop';
import { VLine } from './VLine';

type Props = Pick<WorkflowRun, 'workflow' | 'timestamp' | 'status'> & {
  stop?: () => void;
  vlineVariant?: 'default' | 'half';
  /** "preview" for the contact profile: without the line at the side (`VLine`) and without a button. */
  variant?: 'default' | 'preview';
};

/** The card of a workflow that runs or has run. */
export const Card = deepMemo(function Card({
  workflow,
  timestamp,
  status,
  stop,
  vlineVariant,
  variant = 'default',
}: Props) {
  const { t } = useLocalization();
  const { key } = useTheme();
  const { ink, softLine } = useColours();
  const texts = t.contactProfile.workflows;
  const time = useTimeText(() => new CorvalineDate(timestamp).getWorkflowRunTime());
  const startedAt = texts.startedAt(time);
  const isPreview = variant === 'preview';
  const $colours = {
    backgroundColor: adaptable(key, colors.lunar.dark130, colors.greyscale.grey980),
    borderColor: softLine,
  };

  const card = (
    <View style={[$card, $colours]}>
      <View style={$texts}>
        <Text preset="Body mb" weight="semiBold" numberOfLines={1} color={ink} text={workflow.name} />
        {!isPreview && (
          <Text
            preset="Text xxs"
            numberOfLines={1}
            color={adaptable(key, colors.text.secondary, colors.lightmode.text.grey)}
            text={startedAt}
          />
        )}
        <Status status={status} timestamp={isPreview ? startedAt : undefined} />
      </View>
      {stop && status === 'PENDING' && <Stop label={`${texts.stop.stop()}: ${workflow.name}`} onPress={stop} />}
    </View>
  );
  if (isPreview) return card;
  return (
    <View style={$row}>
      <VLine variant={vlineVariant} />
      <View style={$place}>{card}</View>
    </View>
  );
});

const $row: ViewStyle = { flexDirection: 'row' };
// Padding, not a margin or gap: the line at the side has to continue between the cards.
const $place: ViewStyle = { flex: 1, paddingVertical: 6 };
const $card: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: 12,
  padding: 14,
  borderWidth: 1,
  borderRadius: borders.base,
};
const $texts: ViewStyle = { flex: 1, gap: 4 };
