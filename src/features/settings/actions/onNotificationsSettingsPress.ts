import { openBottomSheet } from '@/core/navigation/navigationService';
import { requestNotificationPermission } from '@/features/realtime/push/pushQueries';
import { Modal } from '@/model/modal';

/**
 * Opens the settings of notifications. Without the phone's permission they have no effect, so it asks for that first.
 */
export async function onNotificationsSettingsPress(): Promise<void> {
  if (await requestNotificationPermission()) openBottomSheet('NotificationSettings');
  else openBottomSheet('Modal', { modalType: Modal.NotificationsPermissions });
}
