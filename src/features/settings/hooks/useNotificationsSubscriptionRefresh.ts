/*
 * Asks for the notification permission, fetches a login token and binds the phone with it. A
 * failure on the way offers a retry, which runs the whole sequence again.
 */
import { ErrorMsg } from '@/core/api/ErrorMsg';
import { useWorkspaceApiClient } from '@/core/api/query/ApiClientContext';
import { haptic } from '@/core/helpers/haptic';
import { sleep } from '@/core/helpers/sleep';
import { useBusy } from '@/design/shared/useBusy';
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
  const { isBusy: isLoading, begin, end } = useBusy();

  async function renew() {
    // If either answer is no, the run ends without a message and before the `try`, so `end` is not
    // called for a run that never began.
    if (!(await requestNotificationPermission()) || !begin()) return;
    try {
      const token = await fetchOneSignalExternalUserLoginIdToken(client);
      // A missing token and a refused binding become errors, so that they lead to the same retry
      // message as a failed request.
      if (!token?.userLoginId || !(await bindPhone(token))) throw new Error('The phone was not registered');
      if (platformName === 'android') await push.removeShownNotifications();
      await sleep(SHOWN_FOR);
    } finally {
      // Runs before the error message appears, so a retry can begin again.
      end();
    }
  }

  const refresh = () => {
    haptic.medium();
    renew().catch((error) => ErrorMsg.showWithRetry(t, error, refresh));
  };

  return { refresh, isLoading };
}
