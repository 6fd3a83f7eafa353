import { customQueryHookGenerator, smartQueryHookGenerator } from '@/core/api/query/queryHookGenerators';
import { CUSTOM_QUERY_KEY_PUSH_NOTIFICATION_PERMISSION } from '@/core/api/query/queryKeys';
import type { ExternalUserLoginIdToken } from '@/model/notification';
import { push } from '@/platform/push';

/** Asks the user for the permission to show notifications, unless they have given it. */
export const { useQuery: usePushNotificationPermission } = customQueryHookGenerator({
  key: CUSTOM_QUERY_KEY_PUSH_NOTIFICATION_PERMISSION,
  fetchFn: async () => ({
    hasNotificationPermission:
      (await push.getDeviceState()).hasNotificationPermission ||
      (await push.promptForPushNotificationsWithUserResponse()),
  }),
});

/** The id of the user at the push service, with the token that proves it. */
export const { useQuery: useOneSignalExternalUserLoginIdToken, fetchFn: fetchOneSignalExternalUserLoginIdToken } =
  smartQueryHookGenerator<ExternalUserLoginIdToken>({
    endpoint: 'GET /v1/notifications/one-signal/external-user-login-id-token',
  });
