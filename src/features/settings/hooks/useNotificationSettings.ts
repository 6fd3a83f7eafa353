import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { ErrorMsg } from '@/core/api/ErrorMsg';
import { getError } from '@/core/api/errors';
import { RestApi } from '@/core/api/RestApi';
import { haptic } from '@/core/helpers/haptic';
import { Logger } from '@/core/helpers/Logger';
import { useLocalization } from '@/i18n/useLocalization';
import type { NotificationPreference, NotificationPreferenceGroup } from '@/model/notification';
import { isEnabledOnPhone, withPreference } from '../logic/notificationPreferences';

/**
 * The notification settings, which the platform stores. `onCancel` is called if the user does not retry a failed load.
 */
export function useNotificationSettings(onCancel: () => void) {
  const { t } = useLocalization();
  const isFocused = useIsFocused();
  const [settings, setSettings] = useState<NotificationPreferenceGroup[]>();

  const load = async () => setSettings((await RestApi.getNotificationSettings()).data.groups);
  const loadOrTell = useEffectEvent(() => {
    load().catch((error) => ErrorMsg.showWithRetry(t, getError(error), loadOrTell, onCancel));
  });
  useEffect(() => {
    if (isFocused) loadOrTell();
  }, [isFocused]);

  const toggle = async (item: NotificationPreference) => {
    const before = isEnabledOnPhone(item);
    if (before === undefined) return;
    const show = (enabled: boolean) => setSettings((groups) => groups && withPreference(groups, item.type, enabled));
    haptic.medium();
    show(!before);
    try {
      await RestApi.changeNotificationSettings([{ type: item.type, enabled: !before, channel: 'MOBILE' }]);
    } catch (error) {
      Logger.warn('Settings', 'The notification setting was not saved', error);
      haptic.error();
      show(before);
    }
  };

  return {
    settings,
    toggle,
    refresh: () =>
      load().catch((error) => Logger.warn('Settings', 'The notification settings were not loaded again', error)),
  };
}
