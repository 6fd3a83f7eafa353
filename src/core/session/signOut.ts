import { clearQueryCache } from '@/core/api/query/persistedQueries';
import { Logger } from '@/core/helpers/Logger';
import { ampli } from '@/core/observability/Ampli';
import { logout, reset } from '@/core/store/lifecycle';
import { store } from '@/core/store/store';
import { speakDeviceLanguage } from '@/i18n/initializeLocalizationService';
import { featureFlags } from '@/platform/featureFlags';
import { identity } from '@/platform/identity';
import { push } from '@/platform/push';
import { recording } from '@/platform/recording';
import { supportChat } from '@/platform/supportChat';
import { NoAnswerError, withLimit } from '@/platform/withLimit';
import { storedWorkspaceId } from './activeWorkspace';

type Step = () => unknown;

/** Nobody waits longer for a service outside: the next person may be here by then. */
const STEP_LIMIT = 3000;

/** What the next person would meet on this device. */
const onDevice: Step[] = [
  () => store.dispatch(logout()),
  () => identity.clear(),
  // `logout` leaves what belongs to a workspace. Only now can no screen load it once more.
  () => store.dispatch(reset()),
  clearQueryCache,
  () => storedWorkspaceId.clear(),
  speakDeviceLanguage,
];
/** By service, what makes it forget the person. */
const outside: Step[][] = [
  [() => push.removeExternalUserId(), () => push.setExternalUserId('')],
  [() => recording.stopAndUpload()],
  [() => supportChat.signOut()],
  [() => featureFlags.close()],
  [() => ampli.flush(), () => ampli.identify()],
];

/** A step that fails is tried once more, and keeps no other from its turn. */
async function run(step: Step, isRepeated = false): Promise<void> {
  try {
    await withLimit(STEP_LIMIT, step);
  } catch (error) {
    Logger.error('Error during logout', error);
    if (!isRepeated && !(error instanceof NoAnswerError)) await run(step, true);
  }
}

async function runAll(steps: Step[]) {
  for (const step of steps) await run(step);
}

let forgetting: Promise<unknown> = Promise.resolve();
/** The services have forgotten whoever was here before, or have had their time. Earlier they may hear of nobody new. */
export const whenForgotten = () => forgetting;

let running: Promise<void> | undefined;

/** Clears everything that the session has touched, and first what is here. Several refused requests can ask for it at once. */
export function signOut() {
  running ??= runAll(onDevice).finally(() => {
    running = undefined;
    forgetting = Promise.all([forgetting, ...outside.map(runAll)]);
  });
  return running;
}
