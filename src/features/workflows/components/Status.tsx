import { View, type ViewStyle } from 'react-native';
import { Text } from '@/design/text/Text';
import { withAlpha } from '@/design/theme/withAlpha';
import { useLocalization } from '@/i18n/useLocalization';
import type { WorkflowRunStatus } from '@/model/workflow';
import { getWorkflowStatusColor, getWorkflowStatusText } from '../actions/workflowRunHelpers';

const SIZE = 12;
const DOT = SIZE / 2.5;

type Props = { status: WorkflowRunStatus; timestamp?: string };

/** The status of a workflow. If `timestamp` is set it is shown instead of the name of the status. */
export function Status({ status, timestamp }: Props) {
  const { t } = useLocalization();
  const color = getWorkflowStatusColor(status);
  return (
    <View style={$row}>
      <View style={[$disc, { backgroundColor: withAlpha(color, 0.2) }]}>
        <View style={[$dot, { backgroundColor: color }]} />
      </View>
      <Text
        preset="Text xxs"
        weight="medium"
        numberOfLines={1}
        color={color}
        text={timestamp || getWorkflowStatusText(t, status)}
        style={$shrink}
      />
    </View>
  );
}

const $row: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 6 };
const $disc: ViewStyle = {
  width: SIZE,
  height: SIZE,
  borderRadius: SIZE / 2,
  alignItems: 'center',
  justifyContent: 'center',
};
const $dot: ViewStyle = { width: DOT, height: DOT, borderRadius: DOT / 2 };
const $shrink = { flexShrink: 1 };
