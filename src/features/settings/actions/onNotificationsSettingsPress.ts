import { openBottomSheet } from '@/core/navigation/navigationService';
import { Modal } from '@/model/modal';
import { push } from '@/platform/push';

/**
 * Opens the settings of notifications. Without the phone's permission they have no effect, so it asks for that first.
 */
export async function onNotificationsSettingsPress(): Promise<void> {
  const { hasNotificationPermission } = await push.getDeviceState();
  // This asks only a user who has never been asked before.
  if (hasNotificationPermission || (await push.promptForPushNotificationsWithUserResponse()))
    openBottomSheet('NotificationSettings');
  else openBottomSheet('Modal', { modalType: Modal.NotificationsPermissions });
}
