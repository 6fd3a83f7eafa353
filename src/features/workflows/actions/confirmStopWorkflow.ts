import { ask } from '@/core/helpers/ask';
import { haptic } from '@/core/helpers/haptic';
import { store } from '@/core/store/store';
import { getTranslator } from '@/i18n/getTranslator';
import type { WorkflowRun } from '@/model/workflow';
import { prepareLayoutAnimation } from '@/platform/layoutAnimation';
import { stopWorkflow } from '../state/actions';
import { runsSelectors } from '../state/runs';

/** Stops a workflow, after a confirmation: it cannot be continued. */
export function confirmStopWorkflow({ id, contact }: WorkflowRun) {
  if (!id) return;
  haptic.medium();
  const texts = getTranslator().contactProfile.workflows.stop;
  const stop = () => {
    // The workflow may have ended while the question was open.
    const run = runsSelectors.getPendingWorkflowRuns(store.getState(), contact.id).find((one) => one.id === id);
    if (!run) return;
    haptic.medium();
    prepareLayoutAnimation();
    store.dispatch(stopWorkflow({ run }));
  };
  ask(texts.title(), texts.description(), [
    { text: texts.stop(), style: 'destructive', onPress: stop },
    { text: texts.cancel(), style: 'cancel' },
  ]);
}
