import { haptic } from '@/core/helpers/haptic';
import { store } from '@/core/store/store';
import { getTranslator } from '@/i18n/getTranslator';
import type { WorkflowRun } from '@/model/workflow';
import { showAlert } from '@/platform/alert';
import { prepareLayoutAnimation } from '@/platform/layoutAnimation';
import { stopWorkflow } from '../state/actions';
import { runsSelectors } from '../state/runs';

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
