import { Logger } from '@/core/helpers/Logger';
import { getActor } from '@/core/session/Actor';
import { whenForgotten } from '@/core/session/signOut';
import type { ExternalUserLoginIdToken } from '@/model/notification';
import { push } from '@/platform/push';

/** Tells the push service to send the user's notifications to this phone. Returns whether that worked. */
export async function bindPhone({ userLoginId, token }: ExternalUserLoginIdToken): Promise<boolean> {
  const actor = getActor();
  // The sign-out of the previous user may still be removing the phone's id, and would remove this one.
  await whenForgotten();
  if (actor.hasSignedOut) return false;
  const isBound = await push.setExternalUserId(userLoginId, token);
  if (isBound) Logger.success('ONESIGNAL', 'Successfully set external user id');
  else Logger.warn('ONESIGNAL', 'Failed to set external user id');
  return isBound;
}
