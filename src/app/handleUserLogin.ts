import { Logger } from '@/core/helpers/Logger';
import { sleep } from '@/core/helpers/sleep';
import { ampli } from '@/core/observability/Ampli';
import { getActor } from '@/core/session/Actor';
import { whenForgotten } from '@/core/session/signOut';
import type { CurrentUser } from '@/model/people';
import { crashReporting } from '@/platform/crashReporting';
import { appVersion, isEmulator, platformName } from '@/platform/deviceInfo';
import { featureFlags } from '@/platform/featureFlags';
import { monitoring } from '@/platform/monitoring';
import { recording } from '@/platform/recording';
import { supportChat } from '@/platform/supportChat';

/** The flag service keeps only the latest context, so an anonymous one must not follow that of a user. */
let isUserIdentified = false;

/** Asks for the flags of somebody who has not signed in. */
export async function identifyAnonymously() {
  // On phones this loads the code of the flag service, which would delay the first draw.
  await sleep(50);
  // With a stored session the user is known earlier, and would lose their flags.
  if (isUserIdentified) return;
  await featureFlags
    .identify({
      kind: 'user',
      key: 'mobileapp-uninitialized',
      anonymous: true,
      clientVersion: appVersion,
      clientPlatform: platformName.toUpperCase(),
    })
    .catch((error) => Logger.warn('LaunchDarkly', 'The flag service did not answer', error));
}

/**
 * Tells the outside services who has signed in. They run at the same time,
 * and an error in one does not affect the others.
 */
export async function handleUserLogin({ globalId, email, role, language, workspace }: CurrentUser) {
  const actor = getActor();
  await whenForgotten();
  if (actor.hasSignedOut) return;
  if (await isEmulator()) return Logger.warn('WorkspaceUserGuard', 'User identification is disabled in emulator');

  ampli.identify(globalId).catch((error) => Logger.warn('Ampli', 'Failed to identify user', error));
  monitoring.setUser(globalId, { workspaceId: workspace.globalId }).then(
    () => Logger.success('DATADOG', 'Successfully set user'),
    (error) => Logger.error('DATADOG', 'Failed to set user', error),
  );
  recording.setUser(globalId, { workspace: workspace.globalId });
  supportChat
    .signIn({
      email,
      userId: globalId,
      // `applyLanguage` is usually too early: the chat takes no language before it knows the user.
      ...(language && { languageOverride: language.toLowerCase() }),
      customAttributes: { role },
      companies: [{ id: workspace.globalId, name: workspace.name }],
    })
    .catch((error) => Logger.warn('Intercom', 'Failed to sign in', error));
  crashReporting.setUser(globalId);
  crashReporting.setTag('workspaceId', workspace.globalId);
  isUserIdentified = true;
  featureFlags
    .identify({
      key: globalId,
      kind: 'user',
      globalUserId: globalId,
      globalWorkspaceId: workspace.globalId,
      clientVersion: appVersion,
      clientPlatform: platformName.toUpperCase(),
      ...(language && { language: language.toLowerCase() }),
      role,
    })
    .catch((error) => Logger.error('LaunchDarkly', 'Failed to identify user', error));
}
