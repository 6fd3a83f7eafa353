import { useEffect } from 'react';
import { useApiClient } from '@/core/api/query/ApiClientContext';
import { Logger } from '@/core/helpers/Logger';
import { useAppState } from '@/core/helpers/useAppState';
import { useAuth } from '@/core/session/AuthProvider';
import { settings } from '@/platform/settings';
import { bindPhone } from './bindPhone';
import { useOneSignalExternalUserLoginIdToken, usePushNotificationPermission } from './pushQueries';

/** Do not begin with earlier answers: the permission can change, and the token can expire. */
const NO_CACHE = { gcTime: 0 };

/** The states in which the app is in the foreground. "extension" is that of the share extension on iOS. */
const IN_FRONT: readonly string[] = ['active', 'extension'];

/** Registers this phone for the notifications of the signed-in user. */
export function PushRegistration() {
  const { user } = useAuth();
  const client = useApiClient();
  const isInFront = IN_FRONT.includes(useAppState());
  const hasPushId = Boolean(user?.[settings.PUBLIC_USER_LOGIN_ID_CLAIM]);

  const { data: permission } = usePushNotificationPermission(client, undefined, {
    ...NO_CACHE,
    enabled: hasPushId && isInFront,
  });
  const mayNotify = hasPushId && Boolean(permission?.hasNotificationPermission);
  const { data: token } = useOneSignalExternalUserLoginIdToken(client, undefined, {
    ...NO_CACHE,
    enabled: mayNotify && isInFront,
  });

  useEffect(() => {
    if (!mayNotify || !token) return;
    bindPhone(token).catch((error) => Logger.warn('ONESIGNAL', 'The push service does not answer', error));
  }, [mayNotify, token]);

  return null;
}
