import { clearQueryCache } from '@/core/api/query/persistedQueries';
import { Logger } from '@/core/helpers/Logger';
import { ampli } from '@/core/observability/Ampli';
import { logout } from '@/core/store/lifecycle';
import { store } from '@/core/store/store';
import { speakDeviceLanguage } from '@/i18n/initializeLocalizationService';
import { crashReporting } from '@/platform/crashReporting';
import { featureFlags } from '@/platform/featureFlags';
import { identity } from '@/platform/identity';
import { monitoring } from '@/platform/monitoring';
import { push } from '@/platform/push';
import { recording } from '@/platform/recording';
import { supportChat } from '@/platform/supportChat';
import { NoAnswerError, withLimit } from '@/platform/withLimit';
import { storedWorkspaceId } from './storedWorkspaceId';

type Step = () => unknown;

/** A step may take this long, in milliseconds. Signing out has to end even if a service does not answer. */
const STEP_LIMIT = 3000;

/** Removes what the next user of this device could otherwise see. */
const onDevice: Step[] = [
  () => store.dispatch(logout()),
  () => identity.clear(),
  // Since the first `logout`, screens and live events may have filled the store again. After `identity.clear` nothing
  // more can be loaded, so clear it once more.
  () => store.dispatch(logout()),
  clearQueryCache,
  () => storedWorkspaceId.clear(),
  // They show what customers have written, also on a locked phone.
  () => push.removeShownNotifications(),
  speakDeviceLanguage,
];
/** For each outside service, the steps that make it forget the user. */
const outside: Step[][] = [
  [() => push.removeExternalUserId(), () => push.setExternalUserId('')],
  [() => recording.stopAndUpload()],
  [() => supportChat.signOut()],
  [() => featureFlags.close()],
  [() => ampli.flush(), () => ampli.identify()],
  [() => crashReporting.setUser()],
  [() => monitoring.setUser()],
];

/** Tries a failing step a second time. An error never stops the steps after it. */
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
/**
 * Resolves when this device and the outside services have forgotten the previous user, or have not answered in time. Wait
 * for it before you tell them about a new user.
 */
export const whenForgotten = () => forgetting;

let running: Promise<void> | undefined;

/**
 * Removes the user's data, first from this device, then from outside services. Several refused requests may call this
 * at once; they share one sign-out.
 */
export function signOut() {
  if (running) return running;
  running = runAll(onDevice).finally(() => {
    running = undefined;
  });
  // Set this at once: the next user can sign in before the last step on this device has ended.
  forgetting = Promise.all([forgetting, running.then(() => Promise.all(outside.map(runAll)))]);
  return running;
}
