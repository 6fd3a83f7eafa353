import { customQueryHookGenerator, smartQueryHookGenerator } from '@/core/api/query/queryHookGenerators';
import { CUSTOM_QUERY_KEY_PUSH_NOTIFICATION_PERMISSION } from '@/core/api/query/queryKeys';
import type { ExternalUserLoginIdToken } from '@/model/notification';
import { push } from '@/platform/push';

/** Whether the phone may show notifications. Asks the user, unless they have answered that before. */
export const requestNotificationPermission = async () =>
  (await push.getDeviceState()).hasNotificationPermission || push.promptForPushNotificationsWithUserResponse();

export const { useQuery: usePushNotificationPermission } = customQueryHookGenerator({
  key: CUSTOM_QUERY_KEY_PUSH_NOTIFICATION_PERMISSION,
  fetchFn: async () => ({ hasNotificationPermission: await requestNotificationPermission() }),
});

/** The id of the user at the push service, with the token that proves it. */
export const { useQuery: useOneSignalExternalUserLoginIdToken, fetchFn: fetchOneSignalExternalUserLoginIdToken } =
  smartQueryHookGenerator<ExternalUserLoginIdToken>({
    endpoint: 'GET /v1/notifications/one-signal/external-user-login-id-token',
  });
