import { openBottomSheet } from '@/core/navigation/navigationService';
import { Modal } from '@/model/modal';
import { push } from '@/platform/push';

/** The choices mean nothing while the system shows no notifications of the app: then it is told how to allow them. */
export async function onNotificationsSettingsPress(): Promise<void> {
  const { hasNotificationPermission } = await push.getDeviceState();
  // Who has never been asked is asked now.
  if (hasNotificationPermission || (await push.promptForPushNotificationsWithUserResponse()))
    openBottomSheet('NotificationSettings');
  else openBottomSheet('Modal', { modalType: Modal.NotificationsPermissions });
}
