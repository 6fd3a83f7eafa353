import { haptic } from '@/core/helpers/haptic';
import { store } from '@/core/store/store';
import { colors } from '@/design/theme/colors';
import { getTranslator } from '@/i18n/getTranslator';
import type { Translator } from '@/i18n/Translator';
import type { WorkflowRun, WorkflowRunStatus } from '@/model/workflow';
import { showAlert } from '@/platform/alert';
import { prepareLayoutAnimation } from '@/platform/layoutAnimation';
import { stopWorkflow } from '../state/actions';
import { runsSelectors } from '../state/runs';

const { darkAlert, orangeLight, blueLight, greenLight } = colors.darkmode;

const looks: Record<WorkflowRunStatus, { color: string; text: 'failed' | 'cancelled' | 'completed' | 'inProgress' }> = {
  FAILED: { color: darkAlert, text: 'failed' },
  STOPPED: { color: orangeLight, text: 'cancelled' },
  DONE: { color: blueLight, text: 'completed' },
  PENDING: { color: greenLight, text: 'inProgress' },
};

/** A status that this version of the app does not know counts as running. */
const getLook = (status: WorkflowRunStatus) => looks[status] ?? looks.PENDING;

/** The colour is the same in both themes. */
export const getWorkflowStatusColor = (status: WorkflowRunStatus) => getLook(status).color;

export const getWorkflowStatusText = (t: Translator, status: WorkflowRunStatus) =>
  t.contactProfile.workflows.statuses[getLook(status).text]();

let isAsking = false;

/** Stops a workflow, after a confirmation: it cannot be continued. A second press opens no second question. */
export function confirmStopWorkflow({ id, contact }: WorkflowRun) {
  if (!id || isAsking) return;
  isAsking = true;
  haptic.medium();
  const texts = getTranslator().contactProfile.workflows.stop;
  const answer = (act?: () => void) => () => {
    isAsking = false;
    act?.();
  };
  const stop = () => {
    // The workflow may have ended while the question was open.
    const run = runsSelectors.getPendingWorkflowRuns(store.getState(), contact.id).find((one) => one.id === id);
    if (!run) return;
    haptic.medium();
    prepareLayoutAnimation();
    store.dispatch(stopWorkflow({ run }));
  };
  showAlert(texts.title(), texts.description(), [
    { text: texts.stop(), style: 'destructive', onPress: answer(stop) },
    { text: texts.cancel(), style: 'cancel', onPress: answer() },
  ]);
}
