import { useState } from 'react';
import { ErrorMsg } from '@/core/api/ErrorMsg';
import { getError } from '@/core/api/errors';
import { useWorkspaceApiClient } from '@/core/api/query/ApiClientContext';
import { haptic } from '@/core/helpers/haptic';
import { sleep } from '@/core/helpers/sleep';
import { bindPhone } from '@/features/realtime/push/bindPhone';
import {
  fetchOneSignalExternalUserLoginIdToken,
  requestNotificationPermission,
} from '@/features/realtime/push/pushQueries';
import { useLocalization } from '@/i18n/useLocalization';
import { platformName } from '@/platform/deviceInfo';
import { push } from '@/platform/push';

/** In ms. The shortest time for the animation, so that the user notices it. */
const SHOWN_FOR = 1500;

/** Registers the phone for notifications again, for users who get none. */
export function useNotificationsSubscriptionRefresh() {
  const { t } = useLocalization();
  const client = useWorkspaceApiClient();
  const [isLoading, setIsLoading] = useState(false);

  async function renew() {
    if (!(await requestNotificationPermission())) return;
    setIsLoading(true);
    const token = await fetchOneSignalExternalUserLoginIdToken(client);
    if (!token?.userLoginId || !(await bindPhone(token))) throw new Error('The phone was not registered');
    if (platformName === 'android') await push.removeShownNotifications();
    await sleep(SHOWN_FOR);
    setIsLoading(false);
  }

  const refresh = () => {
    haptic.medium();
    renew().catch((error) => {
      setIsLoading(false);
      ErrorMsg.showWithRetry(t, getError(error), refresh);
    });
  };

  return { refresh, isLoading };
}
