import { View, type ViewStyle } from 'react-native';
import { Text } from '@/design/text/Text';
import { colors } from '@/design/theme/colors';
import { withAlpha } from '@/design/theme/withAlpha';
import type { Translator } from '@/i18n/Translator';
import { useLocalization } from '@/i18n/useLocalization';
import type { WorkflowRunStatus } from '@/model/workflow';

const { darkAlert, orangeLight, blueLight, greenLight } = colors.darkmode;

const looks: Record<WorkflowRunStatus, { color: string; text: 'failed' | 'cancelled' | 'completed' | 'inProgress' }> = {
  FAILED: { color: darkAlert, text: 'failed' },
  STOPPED: { color: orangeLight, text: 'cancelled' },
  DONE: { color: blueLight, text: 'completed' },
  PENDING: { color: greenLight, text: 'inProgress' },
};

/** A status that this version of the app does not know is shown like that of a running workflow. */
const getLook = (status: WorkflowRunStatus) => looks[status] ?? looks.PENDING;

/** The colour is the same in both themes. */
const getWorkflowStatusColor = (status: WorkflowRunStatus) => getLook(status).color;

const getWorkflowStatusText = (t: Translator, status: WorkflowRunStatus) =>
  t.contactProfile.workflows.statuses[getLook(status).text]();

const SIZE = 12;
const DOT = SIZE / 2.5;

type Props = { status: WorkflowRunStatus; timestamp?: string };

/** The status of a workflow. `timestamp`: a text such as "Started: Today", shown instead of the name of the status. */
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
