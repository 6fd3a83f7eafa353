import { clearQueryCache } from '@/core/api/query/persistedQueries';
import { Logger } from '@/core/helpers/Logger';
import { ampli } from '@/core/observability/Ampli';
import { logout, reset } from '@/core/store/lifecycle';
import { store } from '@/core/store/store';
import { featureFlags } from '@/platform/featureFlags';
import { identity } from '@/platform/identity';
import { push } from '@/platform/push';
import { recording } from '@/platform/recording';
import { supportChat } from '@/platform/supportChat';
import { storedWorkspaceId } from './activeWorkspace';

type Step = () => unknown;

const forgetPush: Step = async () => {
  push.removeExternalUserId();
  await push.setExternalUserId('');
};
const stopRecording: Step = () => recording.stopAndUpload();
const closeFlags: Step = () => {
  featureFlags.close().catch((error) => Logger.warn('Logout', 'The flag client was not closed', error));
};
const forgetAnalytics: Step = async () => {
  await ampli.flush();
  await ampli.identify();
};
const forgetWorkspace: Step = () => storedWorkspaceId.clear();

const first: Step[] = [
  () => store.dispatch(logout()),
  () => identity.clear(),
  // `logout` leaves what belongs to a workspace. Only now can no screen load it once more.
  () => store.dispatch(reset()),
  clearQueryCache,
  forgetPush,
  stopRecording,
  () => supportChat.signOut(),
  closeFlags,
  forgetAnalytics,
  forgetWorkspace,
];
/** Once more without the store and the credentials, when a step has failed. */
const second: Step[] = [
  clearQueryCache,
  forgetPush,
  stopRecording,
  closeFlags,
  forgetAnalytics,
  () => supportChat.signOut(),
  forgetWorkspace,
];

async function runAll(steps: Step[]) {
  for (const step of steps) await step();
}

async function clearSession() {
  try {
    await runAll(first);
  } catch (error) {
    Logger.error('Error during logout', error);
    await runAll(second);
  }
}

let running: Promise<void> | undefined;

/** Clears everything that the session has touched. Several refused requests can ask for it at once. */
export function signOut() {
  running ??= clearSession().finally(() => {
    running = undefined;
  });
  return running;
}
