import { customQueryHookGenerator, smartQueryHookGenerator } from '@/core/api/query/queryHookGenerators';
import { CUSTOM_QUERY_KEY_PUSH_NOTIFICATION_PERMISSION } from '@/core/api/query/queryKeys';
import type { ExternalUserLoginIdToken } from '@/model/notification';
import { push } from '@/platform/push';

/** Asks the user, unless they have agreed already. */
export const { useQuery: usePushNotificationPermission } = customQueryHookGenerator({
  key: CUSTOM_QUERY_KEY_PUSH_NOTIFICATION_PERMISSION,
  fetchFn: async () => ({
    hasNotificationPermission:
      (await push.getDeviceState()).hasNotificationPermission ||
      (await push.promptForPushNotificationsWithUserResponse()),
  }),
});

/** Under which id the push service addresses the user. */
export const { useQuery: useOneSignalExternalUserLoginIdToken, fetchFn: fetchOneSignalExternalUserLoginIdToken } =
  smartQueryHookGenerator<ExternalUserLoginIdToken>({
    endpoint: 'GET /v1/notifications/one-signal/external-user-login-id-token',
  });
