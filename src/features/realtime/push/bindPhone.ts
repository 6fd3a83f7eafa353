import { Logger } from '@/core/helpers/Logger';
import type { ExternalUserLoginIdToken } from '@/model/notification';
import { push } from '@/platform/push';

/** Tells the push service to send the user's notifications to this phone. Returns whether that worked. */
export async function bindPhone({ userLoginId, token }: ExternalUserLoginIdToken): Promise<boolean> {
  const isBound = await push.setExternalUserId(userLoginId, token);
  if (isBound) Logger.success('ONESIGNAL', 'Successfully set external user id');
  else Logger.warn('ONESIGNAL', 'Failed to set external user id');
  return isBound;
}
